// @ts-check
import { backdrop } from "./backdrop.mjs";
import { house, panes, some, street } from "./brush.mjs";
import { inks, lamp, paper } from "./inks.mjs";
import bakery from "./trades/bakery.mjs";
import building from "./trades/building.mjs";
import clinic from "./trades/clinic.mjs";
import clothing from "./trades/clothing.mjs";
import farm from "./trades/farm.mjs";
import fishery from "./trades/fishery.mjs";
import haulage from "./trades/haulage.mjs";
import mine from "./trades/mine.mjs";
import office from "./trades/office.mjs";
import power from "./trades/power.mjs";
import shipyard from "./trades/shipyard.mjs";

/** What stands in the yard of each trade, and which part of the city behind it. */
export const trades = {
  bakery: { draw: bakery, from: 20 },
  shipyard: { draw: shipyard, from: 200 },
  clinic: { draw: clinic, from: 110 },
  farm: { draw: farm, from: 300 },
  mine: { draw: mine, from: 60 },
  office: { draw: office, from: 260 },
  building: { draw: building, from: 150 },
  clothing: { draw: clothing, from: 330 },
  fishery: { draw: fishery, from: 90 },
  haulage: { draw: haulage, from: 230 },
  power: { draw: power, from: 360 },
};

/**
 * Called through map, so index is the position in the list of places and alternates the looks: the
 * house at -300 (index 0) is paper-coloured with its top at 84, the one at -190 (index 1) is
 * dark-walled with lit panes and its top at 80.
 */
const neighbour = (/** @type {number} */ x, /** @type {number} */ index) =>
  house(
    x,
    84 - index * 4,
    92,
    index % 2 ? inks.work.near : paper,
    index % 2 ? "#7f2d2a" : "#f4d3a0",
    0.2,
  ) + panes(x + 28, 96, 3, 2, 19, 18, 10, 11, index % 2 ? lamp : inks.work.near, some(index));

/** @param {keyof typeof trades} trade */
export function yard(trade) {
  const { draw, from } = trades[trade];
  // The parts are joined as markup, and what comes later is painted over what came before: the
  // trade's own building must follow the neighbours, and the street must come last to lie in front
  // of both. Only the farm asks the backdrop to leave out its near part.
  return (
    backdrop(inks.work, { from, sun: [300, 62, 44], near: trade !== "farm" }) +
    [-300, -190, 430, 560].map(neighbour).join("") +
    draw(inks.work) +
    street(inks.work)
  );
}
