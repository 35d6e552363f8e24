import { html } from "lit-html";
import { tr } from "../../texts";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { icon } from "./icon";
import { payButton } from "./price";

interface OfferLine {
  /** A tile: the thing, and how many of it there are. */
  readonly tile: Content;
  readonly price: Content;
  /** What else there is to know, below the price. */
  readonly about: Content;
  readonly action: Content;
}

/** What somebody sells or buys, with a button for it; it stands in a card. */
export const offerLine = ({ tile, price, about, action }: OfferLine) => html`
  <div class="c-panel c-offer">
    ${tile}
    <div>${price} ${about}</div>
    ${action}
  </div>
`;

interface Offer extends Pick<OfferLine, "tile" | "price"> {
  /** Tells it apart from the others. */
  readonly id: number;
  /** What is paid with. */
  readonly currency: string;
  readonly seller: string;
  /** Where a tap on the seller leads, such as "js-profile" with the `user-id`. */
  readonly sellerHook: string;
  readonly sellerData: Data;
  readonly city: string;
  /** More hooks of its cart. */
  readonly hook?: string | undefined;
}

/** Something that somebody sells. */
export const offer = ({ id, currency, seller, city, hook = "", ...more }: Offer) =>
  offerLine({
    ...more,
    about: html`
      <button type="button" class="c-offer__seller ${more.sellerHook}" ${data(more.sellerData)}>
        ${tr("Seller")} <b>${seller}</b>
        <span>${city}</span>
      </button>
    `,
    action: payButton({
      hook: `js-buy-lot ${hook}`,
      text: icon("cart"),
      label: tr("Acquire"),
      currency,
      data: { "lot-id": id },
    }),
  });
