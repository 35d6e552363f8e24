/*
 * Lays out the screen for opening a newspaper: the name field, and a footer button that shows the
 * price. The currency is given twice, to the button and to its cost, and both must agree.
 */
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { money } from "../parts/money";
import { payButton } from "../parts/price";
import { screenFooter } from "../parts/screen-layout";
import { newspaperName } from "./newspaper-name";

interface Shown {
  /** As it was typed. */
  readonly name: string;
  /** In dAdizuro. */
  readonly price: number;
}

export const openNewspaper = ({ name, price }: Shown) => [
  card(panel(newspaperName(tr("Name"), name))),
  screenFooter(
    payButton({
      hook: "js-open",
      text: tr("newspaper:Open"),
      isBig: true,
      currency: "zd",
      cost: money(price, "zd"),
    }),
  ),
];
