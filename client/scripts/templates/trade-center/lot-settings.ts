import { corporationPicture } from "../../formats/pictures";
import { onServer } from "../../models/server-address";
import type { Currency } from "../../requests/contract";
import { tr, withColon } from "../../texts";
import { plain } from "../inventory/stored-item";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { head } from "../parts/head";
import { itemTile } from "../parts/item-tile";
import { screenFooter } from "../parts/screen-layout";
import { priceField } from "./price-field";
import { sumLine } from "./sum-line";

/** A lot of one's own, of things or of shares. */
interface LotToChange {
  readonly name: string;
  readonly number: number;
  readonly price: string;
  readonly currency: string;
  /** The path on the game server; shares have the `logo` of their corporation instead. */
  readonly image?: string;
  readonly logo?: string;
}

interface Shown {
  readonly lot: LotToChange;
  /** As it was typed. */
  readonly price: string;
  readonly currency: Currency;
  /** What the change costs, where that is known. */
  readonly commission: number | undefined;
}

export const lotSettings = ({ lot, price, currency, commission }: Shown) => [
  card([
    head({
      picture: itemTile({
        src: lot.logo ? corporationPicture(lot.logo) : onServer(lot.image ?? ""),
        name: "",
      }),
      name: plain(lot.name),
      text: `${withColon(tr("The number of items"))} ${lot.number}`,
    }),
    panel(priceField({ price, currency })),
  ]),
  commission === undefined
    ? null
    : card(panel(sumLine("Lot comission", commission, { currency, hook: "js-commission" }))),
  screenFooter(button({ hook: "js-change-lot", text: tr("Edit the lot"), isBig: true })),
];
