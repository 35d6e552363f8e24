import { html } from "lit-html";
import { type CallError, saysNo, wordsOf } from "../../server/call";
import { tr } from "../../texts";
import { button } from "./button";
import type { Content } from "./content";
import { icon } from "./icon";
import { row } from "./row";
import { standIn } from "./stand-in";

interface Notice {
  readonly reason: CallError;
  /** The hook class that asks for it again. */
  readonly hook: string;
  /** Where a player can go on whom the server has refused it. */
  readonly wayOn?: Content;
}

/**
 * Stands where something should have been that did not come. What has failed is worth another try; a server
 * that says no seldom changes its mind, so asking it again steps back behind another way on.
 */
export function notice({ reason, hook, wayOn }: Notice) {
  const title = wordsOf(reason);
  if (!saysNo(reason))
    return standIn({
      picture: "failed",
      title,
      action: button({ hook, text: html`${icon("reload")} ${tr("Try again")}` }),
    });
  const kind = wayOn ? "quiet" : "secondary";
  return standIn({
    picture: "refused",
    title,
    action: [wayOn, button({ hook, text: tr("Try again"), kind })],
  });
}

/** Tells, above what there is to show, why that is old, or why something else `isMissing`. */
export const gapNotice = (reasons: readonly string[], hook: string, isMissing: boolean): Content =>
  reasons.length > 0
    ? html`
      <section class="c-card ${isMissing ? "c-card--gap" : ""}">
        ${reasons.map((title) => row({ title, text: tr("Try again"), hook, sign: icon("reload") }))}
      </section>
    `
    : undefined;
