/*
 * Draws the form for putting a thing up for sale, from what is chosen and typed so far. The first
 * card shows the thing and the two fields, the second the commission, the lot's price and the
 * market prices, and a button closes the list. Nothing is stored here: the caller passes the whole
 * state each time, and the sums are worked out anew from the typed text.
 */
import { html, nothing } from "lit-html";
import { commissionOf, priceIn } from "../../models/lot-sums";
import { onServer } from "../../models/server-address";
import type { Currency } from "../../requests/contract";
import type { MarketPrices } from "../../requests/replies/trade-center";
import { tr, withColon } from "../../texts";
import { data } from "../parts/attributes";
import { card, panel } from "../parts/card";
import { head } from "../parts/head";
import { icon } from "../parts/icon";
import { itemTile } from "../parts/item-tile";
import { currencyIcon } from "../parts/money";
import { amountOnSale, createLotButton } from "./new-lot";
import { priceField } from "./price-field";
import { sumLine } from "./sum-line";

/** What is to be sold. */
interface Goods {
  readonly id: number;
  readonly name: string;
  readonly available: number;
  /** The picture's path on the game server. */
  readonly image?: string | undefined;
  /**
   * Keyed by currency; a currency without an entry gets no line.
   */
  readonly lots?: MarketPrices;
}

interface Shown {
  /** Missing until something is chosen. */
  readonly goods: Goods | undefined;
  /** Whether there is something else to choose. */
  readonly canChoose?: boolean;
  /** In percent. */
  readonly commission: number;
  // As they were typed.
  readonly amount: string;
  readonly price: string;
  readonly currency: Currency;
}

/**
 * The number is put in as it comes, without the formatting that money gets elsewhere.
 */
const available = ({ available }: Goods) => `${withColon(tr("Available"))} ${available}`;

/** The seller chooses from a storage, or has come with the thing. */
function thingFor({ goods, canChoose }: Shown) {
  // Built once for both layouts, so the js-item-name hook is there whether or not the seller can
  // choose.
  const name = html`<span class="js-item-name">${goods?.name ?? tr("Choose")}</span>`;
  // Without goods or without an image this is undefined or an empty string, and spreading either
  // adds no picture key to the head.
  const picture = goods?.image && itemTile({ src: onServer(goods.image), name: "" });
  const text = goods && available(goods);
  // A missing canChoose counts as false: the thing is then shown as a plain head that cannot be
  // pressed. Otherwise it becomes a button, with id 0 while nothing is chosen.
  if (!canChoose) return head({ name, ...(picture && { picture }), text });
  return html`
    <div class="c-panel c-field">
      <span class="c-field__label">${tr("The item for sale")}</span>
      <button
        type="button"
        class="c-field__input c-picked js-select"
        ${data({ id: goods?.id ?? 0 })}
      >
        <span class="c-row__texts">${name} ${text ? html`<small>${text}</small>` : nothing}</span>
        ${icon("right-arrow")}
      </button>
    </div>
  `;
}

/** What the game takes, and what the whole lot would bring; nothing while nothing is typed. */
function sums({ goods, amount, price, currency, commission }: Shown) {
  // With nothing chosen the number is 0 whatever was typed, so an amount of 5 does not yet bring a
  // sum.
  const lot = { number: goods ? Number(amount) : 0, price: priceIn(price), commission };
  // One filled field is enough for a figure. The test is on text, so a typed "0" counts as typed,
  // while two empty fields give undefined, which sumLine shows as awaited.
  const typed = (sum: number) => (amount || price ? sum : undefined);
  const value = typed(lot.number * lot.price);
  // Shared by both lines, so a lookup by this icon hook finds two icons, not one.
  const paid = { currency, iconHook: "js-commission-currency" };
  return panel([
    sumLine("Lot comission", typed(commissionOf(lot)), { ...paid, hook: "js-commission" }),
    sumLine("Lot price", value, { ...paid, hook: "js-lot-price", isMain: true }),
  ]);
}

const marketPrice = (label: string, price: string, currency: string) => html`
  <span>${tr(label)} <b>${currencyIcon(currency)} ${price}</b></span>
`;

/**
 * The array fixes the order of the currencies, whatever the order of the keys in lots. No lots at
 * all gives the text about a first lot instead.
 */
const marketPrices = (lots: MarketPrices) =>
  lots
    ? ["dadizuro", "zgold"].map((currency) => {
        const prices = lots[currency];
        return prices
          ? html`
            <p class="c-market-prices">
              ${marketPrice("Min market price", prices.min_price, currency)}
              ${marketPrice("Max market price", prices.max_price, currency)}
            </p>
          `
          : nothing;
      })
    : html`<p>${tr("First lot of this type in trade center")}</p>`;

export function saleForm(shown: Shown) {
  const { goods, amount, price, currency } = shown;
  return [
    card([
      thingFor(shown),
      panel([
        amountOnSale({ count: { text: amount }, max: goods?.available ?? 0 }),
        priceField({ price, currency }),
      ]),
    ]),
    card([sums(shown), html`<div class="c-panel js-min-max">${marketPrices(goods?.lots)}</div>`]),
    createLotButton(),
  ];
}
