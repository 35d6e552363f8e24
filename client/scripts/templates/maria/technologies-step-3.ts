/*
 * Shows one technology with the items and points that its research takes, and a button to start
 * it. Each item needed is set against the city's storage, looked up by the id of the item, and
 * supply() marks whether there is enough. The button takes both startButtonShow and a viewer who
 * is the mayor.
 */
import { html, nothing } from "lit-html";
import { formatCurrency } from "../../formats/money";
import type { Project } from "../../requests/replies/research";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { head } from "../parts/head";
import { icon } from "../parts/icon";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { technologyTile } from "./technologies";
import { researchPoints } from "./technologies-step-2";

interface Shown extends Project {
  readonly isMayor: boolean;
}

/** How much of something the city has, and how much it needs. */
const supply = (stored: number, needed: number) => html`
  ${stored < needed ? nothing : icon("check-green")}
  <span>
    <span class="js-currency ${stored < needed ? "c-short" : ""}">${formatCurrency(stored)}</span>
    / <span class="js-currency">${formatCurrency(needed)}</span>
  </span>
`;

/** A technology, and what its research takes. */
export const project = ({ evolution, storage, startButtonShow, isMayor }: Shown) => {
  // An item missing from storage counts as 0. Having exactly what is needed is enough: 10 of 10
  // gets the green check, 9 of 10 gets the c-short class and no check. Points are shown without
  // such a comparison.
  const { name, description, image, evolution_points: points } = evolution.Evolution;
  return [
    card([
      head({ picture: technologyTile(image), name, text: description }),
      evolution.EvolutionItem.map(({ ItemType: item, quantity }) =>
        row({ title: item.name, value: supply(storage[item.id] ?? 0, quantity) }),
      ),
      row({ title: tr("Points"), value: researchPoints(points) }),
    ]),
    startButtonShow && isMayor
      ? screenFooter(button({ hook: "js-explore", text: tr("Explore"), isBig: true }))
      : undefined,
  ];
};
