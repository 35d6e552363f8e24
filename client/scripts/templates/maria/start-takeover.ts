/*
 * Builds the screen where a takeover begins: a row that shows the chosen quarter or asks for one,
 * and the button that creates the takeover. titleOf() makes the full title of a district out of
 * its own name, its city and its owner.
 */
import type { Goal } from "../../requests/replies/districts";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { icon } from "../parts/icon";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";

interface Shown {
  /**
   * Undefined while no quarter is chosen. The row then shows the prompt with an empty id, and the
   * button is drawn just the same.
   */
  readonly chosen: { readonly id: number; readonly title: string } | undefined;
}

/** Names a district, its city, and who holds it. */
export const titleOf = ({ CitiesArea, City, OwnerCity }: Goal) =>
  `${withColon(City.admin_name)} ${CitiesArea.name} (${tr("is under control:")} ${OwnerCity.admin_name})`;

export const startTakeover = ({ chosen }: Shown) => [
  section(
    tr("Quarter to capture"),
    card(
      row({
        picture: icon("sword"),
        title: chosen?.title ?? tr("Select the quarter for engagement"),
        hook: "js-select js-district-name",
        data: { id: chosen?.id ?? "" },
      }),
    ),
  ),
  screenFooter(button({ hook: "js-create-takeover", text: tr("Grab A Quarter"), isBig: true })),
];
