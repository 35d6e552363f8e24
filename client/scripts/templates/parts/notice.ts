import { html } from "lit-html";
import { button } from "./button";
import type { Content } from "./content";
import { icon } from "./icon";

interface Notice {
  readonly text: Content;
  /** The text of its button. */
  readonly action: Content;
  readonly hook: string;
}

/** Stands where something should have been and could not be loaded. */
export const notice = ({ text, action, hook }: Notice) => html`
  <div class="c-notice" role="alert">
    ${icon("warning")}
    <p>${text}</p>
    ${button({ hook, text: action, kind: "secondary" })}
  </div>
`;
