/*
 * Draws the packages of zGold that can be bought for real money, with tabs for the ways to pay
 * above them. `ordered` ties the cards together: it holds the id of the package being bought, and
 * each card works out the state of its button from it.
 */
import { html, nothing } from "lit-html";
import { fullAmount } from "../../formats/money";
import { onServer } from "../../models/server-address";
import type { ZgoldPackage } from "../../services/payments/provider";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { itemTile } from "../parts/item-tile";
import { currencyName } from "../parts/money";
import { priceTag } from "../parts/price";
import { tabStrip } from "../parts/tabs";

interface Shown {
  /** The ways to pay, by the names that the player reads. */
  readonly providers: readonly { readonly id: string; readonly name: string }[];
  /**
   * Its tab is marked as current; with undefined, none is.
   */
  readonly currentProvider: string | undefined;
  readonly currencyList: readonly ZgoldPackage[];
  /** The package that is being bought. */
  readonly ordered: string | undefined;
}

/**
 * The tiles have an empty name, so a bonus shows its picture and quantity. `onePackage` calls this
 * only when there are bonus items, which spares an empty box.
 */
const bonus = ({ bonus_items: items }: ZgoldPackage) => html`
  <div class="c-package__bonus">
    ${items.map(({ image, quantity }) =>
      itemTile({ src: onServer(image), name: "", count: quantity }),
    )}
  </div>
`;

/**
 * One purchase at a time: with `ordered` undefined every button is free; with "b" the button of
 * package "b" is busy and all the others are disabled. `price` goes to the tag as it came, while
 * the amount of zGold is formatted.
 */
const onePackage = (one: ZgoldPackage, ordered: string | undefined) =>
  card(html`
    <div class="c-panel c-package">
      ${itemTile({ src: "./images/icons/action/zgold.png", name: currencyName("zg"), count: fullAmount(one.zgold) })}
      <div>
        <h3 class="c-package__title">${one.title}</h3>
        <p class="c-row__text">${one.description}</p>
        ${one.bonus_items.length > 0 ? bonus(one) : nothing}
      </div>
      ${priceTag({ now: one.price })}
      ${button({
        hook: "js-buy",
        text: tr("Buy"),
        isBusy: ordered === one.id,
        disabled: ordered !== undefined && ordered !== one.id,
        data: { "item-id": one.id },
      })}
    </div>
  `);

/** zGold for real money, in packages of several sizes. */
export function shopZgold({ providers, currentProvider, currencyList, ordered }: Shown) {
  // The tabs are shown from two providers on, as a single one leaves no choice.
  const ways = providers.map(({ id, name }) => ({
    text: name,
    isCurrent: id === currentProvider,
    hook: "js-change-provider",
    data: { provider: id },
  }));
  // Has the same hook as the zGold tab of the shop and the zGold balance in the header.
  const again = button({ hook: "js-zgold-buy", text: tr("Try again"), isBig: true });
  return html`
    ${ways.length > 1 ? tabStrip(ways) : nothing}
    ${
      currencyList.length > 0
        ? currencyList.map((one) => onePackage(one, ordered))
        : card(emptyText(tr("Store is empty"), undefined, again))
    }
  `;
}
