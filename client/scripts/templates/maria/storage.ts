/*
 * Draws the city's warehouse: the goods on their shelves with a button for buying, then the
 * purchase orders, each with its progress, price and controls. cityStorage() hands the whole of
 * Shown down to each order, because controls() weighs the rights of the viewer against the state
 * of that order. cityStorageBones() draws a skeleton of the same screen.
 */
import { nothing } from "lit-html";
import { formatCurrency } from "../../formats/money";
import { onServer } from "../../models/server-address";
import type { CityPurchases } from "../../requests/replies/city-orders";
import { tr, withColon } from "../../texts";
import { type Goods, shelves } from "../business/stores";
import { plain } from "../inventory/stored-item";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { shortMoney } from "../parts/money";
import { roundButton } from "../parts/person";
import { picture } from "../parts/picture";
import { progressBar } from "../parts/progress-bar";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { buttonBones, itemBones, listBones, textBone } from "../parts/skeleton";
import { standIn } from "../parts/stand-in";

type Order = CityPurchases["cityItemProposals"][number];

interface Shown {
  readonly goods: readonly Goods[];
  readonly orders: readonly Order[];
  readonly mayPause: boolean;
  readonly mayDelete: boolean;
}

/**
 * An order is over when it was cancelled or finished, and also when need is below 1, whatever its
 * type says. Only the pause button depends on this.
 */
const isOver = ({ CityItemProposal: { proposal_type: type, need } }: Order) =>
  type === "cancel" || type === "finish" || need < 1;

/**
 * Deleting takes mayDelete alone, so an order that is over can still be deleted though it can no
 * longer be paused or resumed.
 */
const controls = (order: Order, { mayPause, mayDelete }: Shown) => {
  const data = { "lot-id": order.CityItemProposal.id };
  // One button works both ways: a paused order offers to resume, a running one to pause. The label
  // is still a text key here and is translated where the button is built.
  const [hook, sign, label] = order.paused
    ? (["js-play-lot", "play", "Resume the purchase"] as const)
    : (["js-pause-lot", "pause", "Pause the purchase"] as const);
  return [
    mayPause && !isOver(order)
      ? roundButton({ hook, icon: sign, label: tr(label), data })
      : nothing,
    mayDelete
      ? roundButton({ hook: "js-delete-lot", icon: "close", label: tr("Delete"), data })
      : nothing,
  ];
};

const purchase = (order: Order, shown: Shown) => {
  const { ItemType, status, CityItemProposal: proposal } = order;
  // quantity is drawn against need as the maximum, so 30 and 120 give a bar that is a quarter
  // full, with both numbers in its text.
  const { quantity, need, currency, price } = proposal;
  return card([
    row({
      picture: picture({ src: onServer(ItemType.image), size: 56 }),
      title: plain(ItemType.name),
      text: `${withColon(tr("Status"))} ${status}`,
      value: controls(order, shown),
    }),
    panel(
      progressBar({
        value: quantity,
        max: need,
        text: `${formatCurrency(quantity)} / ${formatCurrency(need)} ${tr("purchased")}`,
      }),
    ),
    row({ title: tr("The cost"), value: shortMoney(price, currency, 2) }),
  ]);
};

/** What lies in the city's warehouse, and what is to come there. */
export const cityStorage = (shown: Shown) => [
  section(
    tr("Storage"),
    card([
      panel(actions(button({ hook: "js-goto-buying", text: tr("Purchase") }))),
      shelves({ goods: shown.goods, countsOne: true }),
    ]),
  ),
  section(
    tr("Active procurement"),
    shown.orders.length > 0
      ? shown.orders.map((order) => purchase(order, shown))
      : card(standIn({ picture: "stall", title: tr("The city buys nothing at the moment") })),
  ),
];

/**
 * Keeps the order of the real sections and the picture size of 56 that purchase() uses, so that
 * the layout moves less when the content arrives.
 */
export const cityStorageBones = () => [
  section(textBone(30), card([panel(buttonBones()), panel(itemBones(5))])),
  listBones(2, { picture: 56 }),
];
