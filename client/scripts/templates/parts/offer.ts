import { html } from "lit-html";
import { tr } from "../../texts";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { icon } from "./icon";
import { payButton } from "./price";

interface Offer {
  /** Tells it apart from the others. */
  readonly id: number;
  /** A tile: the thing, and how many of it there are. */
  readonly tile: Content;
  readonly price: Content;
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

/** Something that somebody sells; it stands in a card. */
export const offer = ({
  id,
  tile,
  price,
  currency,
  seller,
  city,
  hook = "",
  ...more
}: Offer) => html`
  <div class="c-panel c-offer">
    ${tile}
    <div>
      ${price}
      <button type="button" class="c-offer__seller ${more.sellerHook}" ${data(more.sellerData)}>
        ${tr("Seller")} <b>${seller}</b>
        <span>${city}</span>
      </button>
    </div>
    ${payButton({
      hook: `js-buy-lot ${hook}`,
      text: icon("cart"),
      label: tr("Acquire"),
      currency,
      data: { "lot-id": id },
    })}
  </div>
`;
