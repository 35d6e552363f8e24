/*
 * Lays out the screen on which a newspaper is renamed or removed; the field shows the name it is
 * given, with the text about 10 and 100 as its hint.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { screenFooter } from "../parts/screen-layout";
import { newspaperName } from "./newspaper-name";

interface Shown {
  /** As it was typed. */
  readonly name: string;
}

export const manageNewspaper = ({ name }: Shown) => [
  card(panel(newspaperName(tr("Input title"), name, "10 \\ 100"))),
  screenFooter([
    button({ hook: "js-remove", text: tr("Remove the newspaper"), kind: "danger" }),
    button({ hook: "js-save", text: tr("Save") }),
  ]),
];
