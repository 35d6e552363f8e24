import { html, nothing } from "lit-html";
import type { Content } from "./content";
import { icon } from "./icon";

interface Fold {
  readonly title: Content;
  /** The hook class of the line that opens and closes it. */
  readonly hook: string;
  readonly isOpen: boolean;
  readonly content: Content;
}

/** A line of a card that opens what lies below it; its screen remembers whether it is open. */
export const fold = ({ title, hook, isOpen, content }: Fold) => html`
  <button type="button" class="c-panel ${hook}" aria-expanded=${isOpen ? "true" : "false"}>
    <span class="c-row">
      <span class="c-row__texts c-row__title">${title}</span>
      ${icon(isOpen ? "up-arrow" : "down-arrow")}
    </span>
  </button>
  ${isOpen ? content : nothing}
`;
