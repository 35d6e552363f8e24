/*
 * Builds what a player sees when one money is bought with another: the popup before payment and
 * the gain after it. Both ask soldBy which money the lot gives, so picture and name agree, while
 * paidFor names the money in which the sum is due.
 */
import { paidFor, soldBy } from "../../models/money-lots";
import type { MoneyOffer } from "../../requests/replies/exchange";
import { tr } from "../../texts";
import type { Counted } from "../parts/count-field";
import type { Gain } from "../parts/gains";
import { deal } from "./deal";
import { moneyPicture } from "./money-tile";

const names = { zd: "zDollar", zg: "zGold" } as const;

/** So much money, once it is paid. */
export function exchanged(lot: MoneyOffer, amount: string): Gain {
  const figure = soldBy(lot);
  return { src: moneyPicture(figure), name: tr(names[figure]), amount: `+${amount}`, figure };
}

interface Shown {
  readonly lot: MoneyOffer;
  readonly count: Counted;
  readonly payment: string;
}

/**
 * The sum is the payment turned into a number, not worked out here from count and rate. A lot
 * without a buyer shows an empty trader.
 */
export function purchaseCurrency({ lot, count, payment }: Shown) {
  const sold = soldBy(lot);
  return deal({
    thing: { name: tr(names[sold]), type: "Currency" },
    src: moneyPicture(sold),
    label: "You will get",
    count,
    max: lot.number,
    steps: { min: 0, step: 0.01, tapStep: 1 },
    sum: Number(payment),
    currency: paidFor(lot),
    role: "Customer",
    trader: lot.buyer ?? "",
    text: "Acquire",
    hook: "js-confirm js-back",
  });
}
