/*
 * Draws the form for founding a corporation: the name fields, a row for choosing the logo, and a
 * footer button with the price. The names and the logo are passed in, so what was entered must be
 * given again on each drawing.
 */
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { icon } from "../parts/icon";
import { emptyTile } from "../parts/item-tile";
import { money } from "../parts/money";
import { payButton } from "../parts/price";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { whileBusy } from "../parts/while-busy";
import { corporationLogo } from "./corporation-head";
import { type Names, nameFields } from "./name-fields";

interface Shown {
  /**
   * The price and its currency belong together: the button uses the currency twice, for itself and
   * for the sum.
   */
  readonly offer: { readonly price: number; readonly currency: string };
  readonly names: Names;
  /** The file of the picture that the player has uploaded. */
  readonly logo: string | undefined;
}

/**
 * Without a logo, or with an empty file name, the row shows an empty tile with a plus.
 */
export const createCorporation = ({ offer, names, logo }: Shown) => [
  card([
    panel(nameFields(names)),
    row({
      picture: logo ? corporationLogo(logo, 64) : emptyTile(icon("add-amount")),
      title: tr("Logo (no larger than 1MB)"),
      text: whileBusy(tr("Loading"), tr("Choose")),
      hook: "js-select-image",
    }),
  ]),
  screenFooter(
    payButton({
      hook: "js-create",
      text: tr("Create"),
      isBig: true,
      currency: offer.currency,
      cost: money(offer.price, offer.currency),
    }),
  ),
];
