/*
 * Asks the player to confirm a purchase, showing the picture and name of the goods, their category
 * if there is one, and the price. The currency goes both to the price and to the pay button, so
 * the two agree.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { money } from "../parts/money";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { payButton, priceTag } from "../parts/price";
import { row } from "../parts/row";

export interface Offer {
  readonly name: string;
  readonly img: string;
  /**
   * May come as text; "12.50" is turned into 12.5 before it is formatted.
   */
  readonly price: number | string;
  readonly currency: string;
  readonly category?: string;
}

export const buyPopup = ({ name, img, price, currency, category }: Offer) =>
  popup({
    icon: picture({ src: img, size: 76 }),
    title: name,
    content: card([
      category ? row({ title: category }) : null,
      row({ title: tr("To pay"), value: priceTag({ now: money(Number(price), currency) }) }),
    ]),
    actions: [
      button({ hook: "js-back", text: tr("Cancel"), kind: "secondary" }),
      payButton({ hook: "js-buy", text: tr("Acquire"), currency }),
    ],
  });
