import { html } from "lit-html";
import { button } from "./button";
import type { Content } from "./content";
import { icon } from "./icon";
import { standIn } from "./stand-in";

interface Notice {
  readonly text: Content;
  /** The text of its button. */
  readonly action: Content;
  readonly hook: string;
}

/** Stands where something should have been and could not be loaded. */
export const notice = ({ text, action, hook }: Notice) =>
  standIn({
    picture: "failed",
    title: text,
    action: button({ hook, text: html`${icon("reload")} ${action}` }),
  });
