/*
 * Supplies gallery blocks about goods: tiles, figures, prices, offers, shop windows, placeholders
 * and amount fields. Small helpers fill in ordinary values, and each block names only what makes
 * its case special. Only the block of amounts keeps a state, the typed count and the chosen
 * currency; its handlers change that state and then call the redraw which the gallery passes in.
 * The exported table pairs each block with its heading, in the order of display.
 */
import { html } from "lit-html";
import type { Currency } from "../scripts/requests/contract";
import { itemType } from "../scripts/requests/replies/items";
import type { Goods } from "../scripts/requests/replies/shop";
import { actions } from "../scripts/templates/parts/actions";
import { amountField } from "../scripts/templates/parts/amount-field";
import { card, panel } from "../scripts/templates/parts/card";
import type { Content } from "../scripts/templates/parts/content";
import { currencyChoice } from "../scripts/templates/parts/currency-choice";
import { icon } from "../scripts/templates/parts/icon";
import {
  addTile,
  emptyTile,
  type Item,
  itemGrid,
  itemTile,
} from "../scripts/templates/parts/item-tile";
import { money, priced, shortMoney } from "../scripts/templates/parts/money";
import { offer } from "../scripts/templates/parts/offer";
import { lockedButton, payButton, priceTag } from "../scripts/templates/parts/price";
import { row } from "../scripts/templates/parts/row";
import { buttonBones, fieldBone, itemBones, rowBones } from "../scripts/templates/parts/skeleton";
import { statLines } from "../scripts/templates/parts/stat-lines";
import { shopWindow } from "../scripts/templates/shop/shop-window";
import { goodsCard } from "../scripts/templates/trade-center/goods-card";
import { ownLot } from "../scripts/templates/trade-center/own-lot";

const fifteenDigits = 999_999_999_999_999;

/**
 * Serves as the usual tile with a hook; more is spread last and can override each of the defaults.
 */
const item = (name: string, more: Partial<Item> = {}) =>
  itemTile({ src: `./images/icons/action/${name}.png`, name, hook: "js-a", ...more });

/**
 * One tile for each state, then an empty one, one for adding, and one whose picture cannot be
 * found. Counts of 9 and 999 show how the number takes its room.
 */
const items = () =>
  card(
    panel(
      itemGrid(
        [
          item("drink", { count: 9 }),
          item("health", { state: "chosen" }),
          item("experience", { state: "worn" }),
          item("energy", { state: "broken" }),
          item("drink", { state: "warning", count: 999 }),
          item("experience", { state: "locked" }),
          emptyTile(),
          addTile({ hook: "js-a", label: "Add" }),
          itemTile({ src: "./images/nowhere.png", name: "A picture that could not be had" }),
        ],
        14,
      ),
    ),
  );

/**
 * The fourth line has no icon and a label with a very long word; the last one has its words before
 * the value and no label after it.
 */
const stats = () =>
  card(
    panel(
      statLines([
        { icon: "injury", value: "12 - 18", label: "Damage" },
        { icon: "health", value: "+5", label: "to health" },
        { icon: "energy", value: "+25%", label: "of energy restored" },
        { value: "+3%", label: "Wiederherstellungsgeschwindigkeit der Energie" },
        { icon: "clock", value: "01:30", before: "Duration" },
      ]),
    ),
  );

/**
 * Prices come alone, with a unit, with a discount (80 instead of 100 is 20 percent less), as a
 * mere word, and as too dear. The buttons show the same for paying: locked, with an icon as text,
 * with a cost, busy, and too dear.
 */
const prices = () =>
  card([
    panel([
      priceTag({ now: money(84.5, "zd"), unit: "/ pcs." }),
      " ",
      priceTag({ now: shortMoney(fifteenDigits, "zg") }),
    ]),
    panel([
      priceTag({ now: priced("80", "zg"), before: priced("100", "zg"), discount: 20 }),
      " ",
      priceTag({ now: "Free" }),
    ]),
    panel(priceTag({ now: money(99_000, "zd"), isTooDear: true })),
    panel(
      actions([
        lockedButton({ cost: money(45, "zg") }),
        payButton({ hook: "js-a", text: icon("cart"), currency: "zd" }),
        payButton({ hook: "js-a", text: "Acquire", currency: "zd", cost: money(253.5, "zd") }),
      ]),
    ),
    panel(
      actions([
        payButton({ hook: "js-a", text: "Buy", currency: "zg", cost: money(45, "zg") }),
        payButton({
          hook: "js-a",
          text: "Buy",
          currency: "zg",
          cost: money(45, "zg"),
          isBusy: true,
        }),
      ]),
    ),
    panel(
      payButton({
        hook: "js-a",
        text: "Buy",
        currency: "zg",
        cost: money(99_000, "zg"),
        isTooDear: true,
      }),
    ),
  ]);

/**
 * The index serves as id and also picks the case. Offer 0 is small: one piece at 84.5 from a short
 * name. Offer 1 has a count of 15K, a long seller's name, and a price of 84.5 +
 * 999,999,999,999,999, which is 1,000,000,000,000,083.5.
 */
const offers = () =>
  card(
    (["zd", "zg"] as const).map((currency, id) =>
      offer({
        id,
        tile: item("drink", { count: id ? "15K" : 1 }),
        price: priceTag({
          now: shortMoney(84.5 + id * fifteenDigits, currency, 2),
          unit: "/ pcs.",
        }),
        currency,
        seller: id ? "Donaudampfschifffahrtsgesellschaft" : "Mira",
        sellerHook: "js-a",
        sellerData: {},
        city: "Lindholm",
      }),
    ),
  );

/**
 * The count stays the text that was typed, since a field may be empty for a while; turned into a
 * number at once, an empty field would jump to 0 under the player's fingers.
 */
const state: { count: string; currency: Currency } = { count: "12", currency: "zd" };

/**
 * The handlers sit on the cards and not on the fields: input and click events bubble up to them,
 * so the parts inside need not know of them.
 */
const amounts = (redraw: () => void) => {
  const keep = ({ target }: Event) => {
    state.count = (target as HTMLInputElement).value;
    redraw();
  };
  const turn = ({ target }: Event) => {
    // The card is wider than the switch in it; a tap beside the switch must not change the
    // currency.
    if (!(target as Element).closest(".o-switcher")) return;
    // Both choices below read this one value, so a tap on either turns both, and the price above
    // changes its currency with them.
    state.currency = state.currency === "zd" ? "zg" : "zd";
    redraw();
  };
  // Common values for all amount fields. It is spread first each time, so that the name, value or
  // other fields written after it win.
  const rest = { name: "amount", hook: "js-a", value: 0 } as const;
  // The result follows the typed count: 12 gives 84.5 * 12 = 1014, and an empty text counts as 0.
  // At 25 there is no error yet; at 26 the condition holds and the error is spread in, while a
  // false one spreads nothing. The fields below show the lower end, the upper end, an empty value
  // and a disabled field.
  return html`
    <div class="c-card" @input=${keep}>
      ${panel(
        amountField({
          ...rest,
          label: "The number of items",
          value: state.count,
          min: 1,
          max: 25,
          result: priceTag({ now: money(84.5 * Number(state.count), state.currency) }),
          ...(Number(state.count) > 25 && { error: "You have 25" }),
        }),
      )}
    </div>
    <div class="c-card" @click=${turn}>
      ${panel(currencyChoice({ selected: state.currency }))}
      ${panel(currencyChoice({ selected: state.currency, balances: { zd: "1 254", zg: "12" } }))}
    </div>
    ${card([
      panel(amountField({ ...rest, name: "at-least", label: "At its least", max: 9 })),
      panel(amountField({ ...rest, name: "at-most", label: "At its most", value: 9, max: 9 })),
      panel(amountField({ ...rest, name: "none", label: "Empty", value: "", step: 0.01 })),
      panel(
        amountField({ ...rest, name: "busy", label: "Busy", value: 3, max: 9, disabled: true }),
      ),
    ])}
  `;
};

/**
 * The placeholders for contents still loading: rows with a picture, item tiles, a field and
 * buttons.
 */
const bones = () => [
  card(rowBones(3, { picture: 48 })),
  card([panel(itemBones(10)), panel(fieldBone()), panel(buttonBones(2))]),
];

/** Things, their figures and their prices. */
const bread = itemType({
  name: "Country bread",
  description: "Baked this morning by somebody like you",
  image: "/img/items/bread.png",
  add_energy: 5,
  energy_rest_speed_bonus: 1,
  energy_rest_speed_expire: 1800,
});

/**
 * The row with price and number of lots is passed in as content, so the card itself knows nothing
 * of the trade.
 */
const goods = () =>
  goodsCard({
    item: bread,
    kind: "Pastry",
    content: row({
      title: priceTag({ now: shortMoney(13.5, "zd", 2), unit: "/ pcs" }),
      value: "3 lots",
      hook: "js-a",
    }),
  });

/**
 * The same lot twice, first running and then expired. Both carry the same time left, 6 days, 23
 * hours and 59 minutes, so only the flag sets them apart.
 */
const ownLots = () =>
  card(
    [false, true].map((expired) =>
      ownLot({
        lot: {
          id: 1,
          expired,
          time_left_days: 6,
          time_left_hours: 23,
          time_left_minutes: 59,
        },
        tile: item("drink", { count: "15K" }),
        price: priceTag({ now: shortMoney(fifteenDigits, "zg", 2), unit: "/ pcs." }),
        hook: "js-a",
      }),
    ),
  );

/**
 * An ordinary offer without a discount: price and full price are equal. Nothing is computed from
 * what a caller overrides, so price, full_price and discount have to be given together and must
 * agree.
 */
const inShop = (more: Partial<Goods>): Goods => ({
  id: 1,
  item_type_id: 1,
  title: "Energy drink",
  description: "Wakes you up at once",
  image: "/img/items/drink.png",
  quantity: 1,
  price: 2,
  full_price: 2,
  discount: 0,
  is_special: false,
  published_end: 0,
  ...more,
});

/**
 * In seconds, 90 after the module loads. As it is reckoned once, a redraw does not give the
 * special offer new time.
 */
const soon = Math.floor(Date.now() / 1000) + 90;

/**
 * The first window has a special offer that runs out (8 instead of 10, so 20 percent off), a large
 * quantity at half price (1250.5 of 2501), and a long title without a description. The second
 * sells for badges, and the third has no goods at all.
 */
const shopWindows = () => [
  shopWindow({
    currency: "zg",
    goods: [
      inShop({ is_special: true, published_end: soon, price: 8, full_price: 10, discount: 20 }),
      inShop({ quantity: 1000, price: 1250.5, full_price: 2501, discount: 50 }),
      inShop({ title: "Wiederherstellungsgeschwindigkeit", description: "" }),
    ],
  }),
  shopWindow({ currency: "badges", goods: [inShop({ is_special: true })] }),
  shopWindow({ currency: "zg", goods: [] }),
];

/**
 * The gallery spreads this table among its own blocks, so a heading used here must not occur there
 * or among the people. Blocks that take no redraw fit the type as well, since a function may
 * ignore an argument.
 */
export const things: Readonly<Record<string, (redraw: () => void) => Content>> = {
  "Things on their tiles": items,
  "What a thing can do": stats,
  Prices: prices,
  "Things on sale": goods,
  "What one sells": ownLots,
  "What others sell": offers,
  "The window of a shop": shopWindows,
  "What is on its way": bones,
  "Amounts and currencies": amounts,
};
