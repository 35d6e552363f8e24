/*
 * Shows how a fight against a gang ended: the two sides, then the gains, the found and the spent
 * items as foldable parts, then the change of health. The fight record goes through gangSides to
 * become a winner and a loser, and its result feeds everything below. Which parts are folded is
 * kept by the caller in a set of their numbers.
 */
import { html } from "lit-html";
import { actionPicture } from "../../formats/pictures";
import { onServer } from "../../models/server-address";
import type { FightItem, GangFight } from "../../requests/replies/military";
import { tr } from "../../texts";
import { button } from "../parts/button";
import type { Content } from "../parts/content";
import { fold } from "../parts/fold";
import { gains } from "../parts/gains";
import { icon } from "../parts/icon";
import { itemTile } from "../parts/item-tile";
import { currencyName } from "../parts/money";
import { popup } from "../parts/popup";
import { row } from "../parts/row";
import { fightSides } from "./fight-sides";
import { gangSides } from "./gang-sides";

/** What the player gets, has found and has spent. */
export type Part = 0 | 1 | 2;

/**
 * The money is marked as a figure only when there is some: for 0 the spread adds no key at all,
 * while the row itself still shows +0.
 */
const gained = ({ experienceEarned, causedDamage, zdEarned }: GangFight["result"]) =>
  gains([
    {
      src: actionPicture("experience"),
      name: tr("Experience"),
      amount: `+${experienceEarned}`,
      figure: "experience",
    },
    { src: "./images/quests/icon-3.png", name: tr("Caused damage"), amount: `+${causedDamage}` },
    {
      src: actionPicture("money"),
      name: currencyName("zd"),
      amount: `+${zdEarned}`,
      ...(zdEarned > 0 && { figure: "zd" }),
    },
  ]);

/**
 * A count goes on the tile from 2 pieces up; a single item shows just its picture and name.
 */
const items = (all: readonly FightItem[]) => html`
  <div class="c-loot">
    ${all.map(
      ({ name, image, quantity }) => html`
        <span class="c-loot__item">
          ${itemTile({ src: onServer(image), name, ...(quantity > 1 && { count: quantity }) })}
          <span>${name}</span>
        </span>
      `,
    )}
  </div>
`;

/** What a fight against a gang has brought and cost; each part can be closed. */
export function fightResultPopup(fight: GangFight, closed: ReadonlySet<Part>) {
  const { result } = fight;
  // The set holds the closed parts, so an empty one means that all are open. The number goes into
  // the button's data and is what the set is asked for. It belongs to the part and not to its
  // position: when nothing was found, the spent items are still part 2, and closing them can't be
  // mistaken for another part.
  const part = (number: Part, title: string, content: () => Content) =>
    fold({
      title: tr(title),
      hook: "js-toggle-section",
      data: { section: number },
      isOpen: !closed.has(number),
      content,
    });
  return popup({
    content: [
      fightSides(gangSides(fight)),
      part(0, "You get", () => gained(result)),
      result.itemsEarned.length > 0
        ? part(1, "Received items", () => items(result.itemsEarned))
        : null,
      result.itemsLost.length > 0 ? part(2, "Spent items", () => items(result.itemsLost)) : null,
      row({
        picture: icon("health"),
        title: tr("Health"),
        value: html`<strong>${Math.round(result.healthLoss)}</strong>`,
      }),
    ],
    actions: [
      button({ hook: "js-back js-tutor-fight-end", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-goto-pve-log", text: tr("The battle log"), kind: "secondary" }),
      button({ hook: "js-repeat js-tutor-fight-repeat", text: tr("Repeat") }),
    ],
  });
}
