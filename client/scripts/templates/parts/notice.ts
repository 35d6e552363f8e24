import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "./button";
import { card } from "./card";
import type { Content } from "./content";
import { icon } from "./icon";
import { row } from "./row";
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

/** Tells, above what there is to show, why something else is missing. */
export const gapNotice = (reasons: readonly string[], hook: string): Content =>
  reasons.length > 0
    ? card(
        reasons.map((title) => row({ title, text: tr("Try again"), hook, sign: icon("reload") })),
      )
    : undefined;
