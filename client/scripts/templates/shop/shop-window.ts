/*
 * Draws the goods of the shop as a grid of cards, or a way to the trade center when nothing is on
 * sale. `shopWindow` first drops the offers whose time is over and then draws a card for each of
 * the rest. `shopWindowBones` gives the same grid with empty shapes, for the time before the goods
 * are known.
 */
import { html, nothing } from "lit-html";
import { countdown } from "../../formats/durations";
import { fullAmount } from "../../formats/money";
import { percent } from "../../formats/punctuation";
import { onServer } from "../../models/server-address";
import type { Goods } from "../../requests/replies/shop";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { countdownTo } from "../parts/countdown";
import { emptyText } from "../parts/empty-text";
import { itemTile } from "../parts/item-tile";
import { to } from "../parts/links";
import { priced } from "../parts/money";
import { payButton, priceTag } from "../parts/price";
import { textBone } from "../parts/skeleton";

interface Shown {
  readonly goods: readonly Goods[];
  /** What the shop takes; see `priced`. */
  readonly currency: string;
}

/**
 * An end of 0 means that the offer has no end, so it is ruled out before `countdown` is asked;
 * `countdown` gives undefined once the time is up. Goods that aren't special stay, whatever their
 * end.
 */
const hasEnded = ({ is_special, published_end: end }: Goods) =>
  is_special && end > 0 && countdown(end) === undefined;

/**
 * With an end of 0 the band shows its title without a timer.
 */
const specialOffer = (end: number) => html`
  <p class="c-ware__band">
    <b>${tr("Special offer")}</b>
    ${
      end
        ? html`<span>${withColon(tr("Expires in"))} ${countdownTo({ until: end, form: countdown, hook: "js-shop-timer" })}</span>`
        : nothing
    }
  </p>
`;

/**
 * The section's id holds the goods' id, and the buy button carries that id as data.
 */
function ware(goods: Goods, currency: string) {
  const { id, discount } = goods;
  // Formats both the price and the former price, so that they always look alike. The former one is
  // passed on only with a discount above 0.
  const cost = (amount: number) => priced(fullAmount(amount), currency);
  return html`
    <section
      id="js-shop-item-${id}"
      class="c-card c-ware ${goods.is_special ? "c-ware--special" : ""}"
    >
      ${goods.is_special ? specialOffer(goods.published_end) : nothing}
      <div class="c-ware__picture">
        ${itemTile({ src: onServer(goods.image), name: "", count: goods.quantity })}
        ${discount > 0 ? html`<b class="c-price__discount">-${percent(discount)}</b>` : nothing}
      </div>
      <h3 class="c-ware__title">${goods.title}</h3>
      <p class="c-row__text">${goods.description}</p>
      ${priceTag({
        now: cost(goods.price),
        ...(discount > 0 && { before: cost(goods.full_price) }),
      })}
      ${payButton({ hook: "js-buy", text: tr("Buy"), currency, data: { id } })}
    </section>
  `;
}

/** Everything that a shop sells; an offer leaves when its time has come. */
export function shopWindow({ goods, currency }: Shown) {
  // The filter runs as the window is drawn, so an offer that ends later stays until the next
  // drawing.
  const onSale = goods.filter((one) => !hasEnded(one));
  if (onSale.length > 0)
    return html`<div class="c-wares">${onSale.map((one) => ware(one, currency))}</div>`;
  const wayOn = button({
    hook: "js-goto-main",
    text: tr("Trade center"),
    isBig: true,
    data: to("trade-center"),
  });
  return card(emptyText(tr("No goods for sale"), undefined, wayOn));
}

export const shopWindowBones = () => html`
  <div class="c-wares">
    ${Array.from(
      { length: 6 },
      () => html`
        <section class="c-card c-ware">
          <div class="c-ware__picture"><i class="c-item c-bone"></i></div> ${textBone(70)} ${textBone(40)}
          <i class="c-bone c-btn"></i>
        </section>
      `,
    )}
  </div>
`;
