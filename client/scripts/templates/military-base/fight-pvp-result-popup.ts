/*
 * Shows both duellists side by side and, in a part that can be folded, what the duel has changed
 * for the player. Each side is built by the same function, which mirrors its tiles and arrow by
 * who lost. The gains come from the duel's own result and not from either fighter, so they stay
 * the same whoever is on which side.
 */
import { html } from "lit-html";
import { actionPicture } from "../../formats/pictures";
import { mainArmor, type Side, sidesOf } from "../../models/duel";
import type { Duel, Duellist } from "../../requests/replies/duels";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { fold } from "../parts/fold";
import { gains } from "../parts/gains";
import { face } from "../parts/person";
import { popup } from "../parts/popup";
import { sides } from "../parts/sides";
import { gearTile, wayTile } from "./duel-tiles";

interface Shown {
  readonly duel: Duel;
  readonly isOpen: boolean;
}

function sideOf(fighter: Duellist, side: Side) {
  const hasLost = side === "loose";
  // A fighter with fewer than two weapons leaves these undefined, which gearTile turns into empty
  // tiles.
  const [first, second] = fighter.weapons;
  // The side travels with the button, so that a handler shared by both can tell whose equipment to
  // open.
  const way = wayTile({
    label: `${withColon(tr("Equipment"))} ${fighter.name}`,
    hook: "js-goto-pvp-details",
    direction: hasLost ? "right" : "left",
    data: { side },
  });
  const armor = gearTile(mainArmor(fighter));
  // The arrow and the armor swap places: the arrow comes last for the loser and second for the
  // winner, while the weapons stay first and third on both sides.
  const tiles = hasLost
    ? [gearTile(first), armor, gearTile(second), way]
    : [gearTile(first), way, gearTile(second), armor];
  return {
    picture: face({ avatar: fighter.avatar, size: 96 }),
    name: tr(hasLost ? "Loose" : "Won"),
    text: html`<b>${fighter.name}</b><br />${fighter.city}`,
    content: html`<div class="c-side__gear">${tiles}</div>`,
    hasLost,
  };
}

/**
 * Health is the one amount here that can go down: a healthLoss of -12.4 shows as -12 and is marked
 * as a loss. The others are written with a plus in front.
 */
const gained = ({ result }: Duel) =>
  gains([
    {
      src: "./images/quests/icon-3.png",
      name: tr("Caused damage"),
      amount: `+${result.causedDamage}`,
    },
    {
      src: actionPicture("health"),
      name: tr("Health"),
      amount: Math.round(result.healthLoss),
      isLoss: result.healthLoss < 0,
    },
    {
      src: actionPicture("token"),
      name: tr("Combat tokens"),
      amount: `+${result.medalsEarned}`,
    },
    {
      src: actionPicture("experience"),
      name: tr("Experience"),
      amount: `+${result.experienceEarned}`,
    },
  ]);

/** The two who have fought, and what that has brought the player. */
export function duelResult({ duel, isOpen }: Shown) {
  const { win, loose } = sidesOf(duel);
  return popup({
    content: [
      sides(sideOf(win, "win"), sideOf(loose, "loose")),
      fold({
        title: tr("You get"),
        hook: "js-toggle-section",
        isOpen,
        // Passed as a function, which leaves it to the fold when to build the gains.
        content: () => gained(duel),
      }),
    ],
    actions: [
      button({ hook: "js-back js-tutor-fight-end", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-repeat js-tutor-fight-repeat", text: tr("Repeat") }),
    ],
  });
}
