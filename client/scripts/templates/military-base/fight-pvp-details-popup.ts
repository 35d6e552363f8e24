/*
 * Shows the equipment that one duellist fought with, around the avatar, and below it the items
 * that this fighter earned. The side picks the fighter out of the duel, the fighter's gear is
 * spread over named places, and the side then also decides the dimming and the corner for the way
 * back.
 */
import { gearOf, type Side, sidesOf } from "../../models/duel";
import type { Duel } from "../../requests/replies/duels";
import { tr } from "../../texts";
import { button } from "../parts/button";
import type { Content } from "../parts/content";
import { equipment } from "../parts/equipment";
import { itemGrid } from "../parts/item-tile";
import { popup } from "../parts/popup";
import { section } from "../parts/section";
import { gearTile, wayTile } from "./duel-tiles";

interface Shown {
  readonly duel: Duel;
  readonly side: Side;
}

/**
 * The order matters: the first piece of each kind goes to the first place in its list, so the
 * first gadget lands in quick_inventory_3.
 */
const places = {
  armor: ["head_inventory", "torso_inventory", "pants_inventory", "boots_inventory"],
  weapons: ["first_weapon_inventory", "second_weapon_inventory"],
  gadgets: ["quick_inventory_3", "quick_inventory_2", "quick_inventory_1", "bracelet_inventory"],
} as const;

/** What one of the two has fought in; a corner leads back to both. */
export function duelDetails({ duel, side }: Shown) {
  const fighter = sidesOf(duel)[side];
  const gear = gearOf(fighter);
  const worn: Record<string, Content> = {};
  // Goes through the places and not the gear, so a place without a piece still gets its empty
  // tile.
  for (const kind of ["armor", "weapons", "gadgets"] as const)
    for (const [index, place] of places[kind].entries()) worn[place] = gearTile(gear[kind][index]);
  // The way back sits in a ring's place that no gear uses: for the loser the first one, pointing
  // left, for the winner the second one, pointing right.
  const hasLost = side === "loose";
  const back = wayTile({
    label: tr("Results"),
    hook: "js-pvp-results",
    direction: hasLost ? "left" : "right",
  });
  return popup({
    content: [
      equipment({
        avatar: fighter.avatar,
        name: fighter.name,
        text: fighter.city,
        worn: {
          ...worn,
          [hasLost ? "first_ring_inventory" : "second_ring_inventory"]: back,
        },
        isDimmed: hasLost,
      }),
      fighter.itemsEarned.length > 0
        ? section(tr("Received items"), itemGrid(fighter.itemsEarned.map(gearTile)))
        : null,
      button({ hook: "js-show-log", text: tr("The battle log"), kind: "secondary" }),
    ],
    actions: [
      button({ hook: "js-back js-tutor-fight-end", text: tr("Close"), kind: "secondary" }),
      button({ hook: "js-repeat js-tutor-fight-repeat", text: tr("Repeat") }),
    ],
  });
}
