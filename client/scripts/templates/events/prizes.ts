/*
 * Lays out prizes in one panel for each receiver. A set of the receivers keeps the order in which
 * they first appear, so prizes for A, B and A give two panels, A with two prizes and then B.
 * Receivers are compared as finished text, so prizes that belong together need the very same
 * wording.
 */
import { html } from "lit-html";
import { formatCurrency } from "../../formats/money";
import type { Currency } from "../../requests/contract";
import { card, panel } from "../parts/card";
import { type Gain, offers } from "../parts/gains";
import { currencyName } from "../parts/money";
import { section } from "../parts/section";
import { moneyPicture } from "../trade-center/money-tile";

interface Prize extends Gain {
  /** Who gets it. */
  readonly receiver: string;
}

/**
 * Picture, name and format all follow from the currency.
 */
export const moneyPrize = (receiver: string, amount: number, currency: Currency): Prize => ({
  receiver,
  src: moneyPicture(currency),
  name: currencyName(currency),
  amount: formatCurrency(amount),
});

/** What there is to win in an event, by who gets it. */
export const prizes = (title: string, all: readonly Prize[]) =>
  section(
    title,
    card(
      [...new Set(all.map(({ receiver }) => receiver))].map((one) =>
        panel(html`
          <h3 class="c-prizes__receiver">${one}</h3>
          ${offers(all.filter(({ receiver }) => receiver === one))}
        `),
      ),
    ),
  );
