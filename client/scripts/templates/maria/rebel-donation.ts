import { html } from "lit-html";
import { rebelStatus } from "../../models/rebel-status";
import { tr } from "../../texts";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import type { Content } from "../parts/content";
import { currencyName } from "../parts/money";

/** As it was typed. */
export interface TypedSums {
  readonly zd: string;
  readonly zg: string;
}

interface Donation {
  readonly warId: number;
  readonly status: number;
  readonly typed: TypedSums;
  /** The texts of its button while it rests and while it works. */
  readonly texts: readonly [string, string];
  /** By how much the buttons change what is given in zGold. */
  readonly goldStep: number;
  /** Other buttons of the same war. */
  readonly more?: Content;
}

/** Where players give money to an uprising, in either currency or both. */
export const rebelDonation = ({ warId, status, typed, texts, goldStep, more }: Donation) => {
  const war = { "rebel-war-id": warId, status };
  const [text, busyText] = texts;
  return html`
    ${amountField({
      label: currencyName("zd"),
      name: `zd-${warId}`,
      hook: "js-rebel-amount",
      value: typed.zd,
      step: 0.01,
      tapStep: 10,
      data: { ...war, currency: "zd" },
    })}
    ${amountField({
      label: currencyName("zg"),
      name: `zg-${warId}`,
      hook: "js-rebel-amount",
      value: typed.zg,
      step: 0.01,
      tapStep: goldStep,
      data: { ...war, currency: "zg" },
    })}
    <div class="c-actions">
      ${button({
        hook: "js-donate js-rebel-donate",
        kind: "green",
        text: tr(text),
        busyText: tr(busyText),
        data: war,
      })}
      ${more}
    </div>
  `;
};

export const isOpen = (status: number) =>
  status === rebelStatus.AGITATION || status === rebelStatus.PREPARE_COMBAT;
