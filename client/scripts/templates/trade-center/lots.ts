/*
 * Lists the offers of one thing, with a choice of order above them. `lots` takes the picture from
 * `item_info` and the rest from each offer, and `sellerLink` decides where the seller leads.
 * Nothing is sorted here: offers are drawn in the order in which they come, and `sorts` only fills
 * the select.
 */
import { html } from "lit-html";
import { live } from "lit-html/directives/live.js";
import { counted } from "../../formats/counts";
import { formatCurrency } from "../../formats/money";
import { onServer } from "../../models/server-address";
import type { LotOnOffer, LotsOnOffer } from "../../requests/replies/trade-center";
import { tr } from "../../texts";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { icon } from "../parts/icon";
import { itemTile } from "../parts/item-tile";
import { priced, shortMoney } from "../parts/money";
import { offer } from "../parts/offer";
import { priceTag } from "../parts/price";
import { nothingOnSale } from "./nothing-on-sale";

/**
 * The text key is also the option's value, so whoever reads the select gets the key and not the
 * translated words.
 */
interface Sort {
  /** Its text key. */
  readonly text: string;
  /**
   * Bound through `live`, which compares with the real state of the option. A player's choice
   * changes that state without lit knowing, and a plain binding would then skip an update it takes
   * for unchanged.
   */
  readonly isCurrent: boolean;
}

/**
 * `minPrice` is compared after both prices are brought to two decimals: a lot at "1.5" matches a
 * `minPrice` of 1.5, as both become "1.50". Several lots can match, and without a `minPrice` none
 * does.
 */
interface Shown extends LotsOnOffer {
  readonly sorts: readonly Sort[];
  /** The lowest price of all things in the list before, for the tutorial. */
  readonly minPrice?: number | undefined;
  /** True: prices show as they were sent, not in their short form. */
  readonly hasFullPrices: boolean;
}

/** Who sells: the first of the three that is there. */
function sellerLink({ user_id, company_id, corporation_id }: LotOnOffer) {
  // An id of 0 or null counts as absent. With `user_id` 7 and `company_id` 3 the link goes to the
  // profile; with neither, it goes to the corporation.
  if (user_id) return { sellerHook: "js-profile", sellerData: { "user-id": user_id } };
  return company_id
    ? { sellerHook: "js-company-overview", sellerData: { "company-id": company_id } }
    : {
        sellerHook: "js-corporation-overview",
        sellerData: { "corporation-id": corporation_id },
      };
}

const listHead = (title: Content, sorts: readonly Sort[]) => html`
  <div class="c-list-head">
    <h2 class="c-title">${title}</h2>
    <span class="c-list-head__sort">
      <select class="js-sort" aria-label=${tr("Sort by")}>
        ${sorts.map(
          ({ text, isCurrent }) =>
            html`<option value=${text} .selected=${live(isCurrent)}>${tr(text)}</option>`,
        )}
      </select>
      ${icon("down-arrow")}
    </span>
  </div>
`;

/** What each seller asks for the same thing. */
export const lots = ({ item_info: thing, offers, sorts, minPrice, hasFullPrices }: Shown) => html`
  <section class="c-section">
    ${listHead(counted(offers.length, "{count} lots"), sorts)}
    ${card(
      offers.length === 0
        ? nothingOnSale()
        : offers.map((lot) =>
            offer({
              id: lot.id,
              tile: itemTile({
                src: onServer(thing.image),
                name: "",
                count: formatCurrency(lot.number),
              }),
              price: priceTag({
                now: hasFullPrices
                  ? priced(lot.price, lot.currency)
                  : shortMoney(lot.price, lot.currency, 2),
                unit: `/ ${tr("peaces")}`,
              }),
              currency: lot.currency,
              seller: lot.seller,
              ...sellerLink(lot),
              city: lot.city,
              hook: Number(lot.price).toFixed(2) === minPrice?.toFixed(2) ? "js-tutor-lot-buy" : "",
            }),
          ),
    )}
  </section>
`;
