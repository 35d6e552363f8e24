import type { LogLine } from "../../requests/replies/military";
import { tr } from "../../texts";
import { button } from "../parts/button";
import type { Content } from "../parts/content";
import { popup } from "../parts/popup";
import { sides } from "../parts/sides";
import { battleLog } from "./battle-log";

interface Fighter {
  readonly picture: Content;
  readonly name: string;
}

interface Shown {
  readonly winner: Fighter;
  readonly loser: Fighter;
  readonly log: readonly LogLine[];
  readonly filter: string | undefined;
}

/** How a fight went, whoever it was against. */
export const fightLog = ({ winner, loser, ...shown }: Shown) =>
  popup({
    content: [
      sides(
        { picture: winner.picture, name: tr("Won"), text: winner.name },
        { picture: loser.picture, name: tr("Lost"), text: loser.name, hasLost: true },
      ),
      battleLog(shown),
    ],
    actions: [
      button({ hook: "js-back js-tutor-close-fight-log", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-goto-pve-result", text: tr("Results") }),
    ],
  });
