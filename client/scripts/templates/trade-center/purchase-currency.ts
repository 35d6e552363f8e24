import { paidFor, soldBy } from "../../models/money-lots";
import type { MoneyOffer } from "../../requests/replies/exchange";
import { deal } from "./deal";
import { currencyNames, moneyPicture } from "./money-tile";

interface Shown {
  readonly lot: MoneyOffer;
  /** As it was typed. */
  readonly amount: string;
  readonly payment: string;
}

export function purchaseCurrency({ lot, amount, payment }: Shown) {
  const sold = soldBy(lot);
  return deal({
    thing: { name: currencyNames[sold], type: "Currency" },
    src: moneyPicture(sold),
    label: "You will get",
    count: amount,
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
