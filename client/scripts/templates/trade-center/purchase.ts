import { corporationPicture } from "../../formats/pictures";
import { onServer } from "../../models/server-address";
import { plain } from "../inventory/stored-item";
import type { Counted } from "../parts/count-field";
import type { Gain } from "../parts/gains";
import { deal } from "./deal";

/** A lot as a purchase popup shows it, be it of things or of shares. */
export interface LotToBuy {
  readonly id: number;
  readonly number: number;
  /** For each piece. */
  readonly price: string;
  readonly currency: string;
  readonly item_info: { readonly name: string; readonly image: string; readonly type: string };
  /** The name of whoever will own it. */
  readonly buyer: string;
}

interface Shown {
  readonly lot: LotToBuy;
  /** Its picture is the logo of a corporation. */
  readonly isCorp: boolean;
  readonly count: Counted;
}

const pictureOf = ({ item_info: thing }: LotToBuy, isCorp: boolean) =>
  isCorp ? corporationPicture(thing.image) : onServer(thing.image);

/** So many pieces, once they are paid. */
export const purchased = (lot: LotToBuy, isCorp: boolean, count: string): Gain => ({
  src: pictureOf(lot, isCorp),
  name: plain(lot.item_info.name),
  amount: `+${count}`,
});

/** What so many pieces cost; no price at all counts as none. */
const total = (count: string, price: string) => Number.parseInt(count, 10) * Number(price) || 0;

export const purchase = ({ lot, isCorp, count }: Shown) => {
  const { item_info: thing, number, price, currency, buyer } = lot;
  return deal({
    thing,
    src: pictureOf(lot, isCorp),
    count,
    max: number,
    sum: total(count.text, price),
    currency,
    role: "Customer",
    trader: buyer,
    text: "Acquire",
    hook: "js-confirm js-tutor-buy-button",
  });
};
