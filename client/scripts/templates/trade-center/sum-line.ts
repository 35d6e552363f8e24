import { html } from "lit-html";
import { formatNumber } from "../../formats/numbers";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import { currencyIcon } from "../parts/money";
import { priceTag } from "../parts/price";

interface Sum {
  readonly currency: Currency;
  readonly hook: string;
  /** Finds the icon of the currency. */
  readonly iconHook?: string;
  /** The one that counts most. */
  readonly isMain?: boolean;
}

/** An amount of money that follows what is typed; none yet where nothing is. */
export function sumLine(
  label: string,
  amount: number | undefined,
  { currency, hook, iconHook = "", isMain }: Sum,
) {
  const text = formatNumber(amount);
  const sum = html`
    <span class="c-money ${text ? "" : "c-money--awaited"}"
      ><span class=${iconHook}>${currencyIcon(currency)}</span
      ><span class=${hook}>${text}</span></span
    >
  `;
  return html`
    <p class="c-sum">
      <span>${tr(label)}</span>
      ${isMain ? priceTag({ now: sum }) : sum}
    </p>
  `;
}
