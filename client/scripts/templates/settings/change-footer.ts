import type { ChangePrice } from "../../requests/replies/account";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { money } from "../parts/money";
import { payButton } from "../parts/price";
import { screenFooter } from "../parts/screen-layout";

/** The button of a form that changes something for money, except for the first time. */
export function changeFooter(hook: string, { price, currency }: ChangePrice) {
  const submit = { hook, type: "submit", isBig: true } as const;
  return screenFooter(
    price === 0
      ? button({ ...submit, text: tr("Change for free first time") })
      : payButton({ ...submit, text: tr("Change"), currency, cost: money(price, currency) }),
  );
}
