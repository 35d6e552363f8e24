/*
 * Joins the two sides of a fight and its log in one popup. Who won goes to the heads, while the
 * rest of the argument, the lines and the chosen filter, passes to the log as it is.
 */
import type { LogLine } from "../../requests/replies/military";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { popup } from "../parts/popup";
import { battleLog } from "./battle-log";
import { fightSides, type Outcome } from "./fight-sides";

interface Shown extends Outcome {
  readonly log: readonly LogLine[];
  readonly filter: string | undefined;
}

/** How a fight went, whoever it was against. */
export const fightLog = ({ winner, loser, ...shown }: Shown) =>
  popup({
    content: [fightSides({ winner, loser }), battleLog(shown)],
    actions: [
      button({ hook: "js-back js-tutor-close-fight-log", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-goto-pve-result", text: tr("Results") }),
    ],
  });
