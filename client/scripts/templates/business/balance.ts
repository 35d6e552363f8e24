import { html, nothing } from "lit-html";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { shortMoney } from "../parts/money";
import { section } from "../parts/section";

interface Balance {
  readonly companyId: number;
  readonly zd: number;
  /** Missing where a company has no gold of its own. */
  readonly zg?: number;
  readonly decimals?: number;
  /** What a withdrawal costs, in percent. */
  readonly tax: number;
  /** True: production waits for money. */
  readonly isEmpty?: boolean;
}

/** Money as the most important thing of its card: one place for each currency. */
export const till = (amounts: readonly Content[], isEmpty = false) => html`
  <div class="c-balance js-currency-wrap ${isEmpty ? "c-balance--empty" : ""}">${amounts}</div>
`;

/** What a company has in its till, and the ways in and out. */
export const balanceCard = ({ companyId, zd, zg, decimals = 2, tax, isEmpty }: Balance) =>
  section(
    tr("Balance"),
    card(
      panel([
        till(
          [
            shortMoney(zd, "zd", decimals),
            zg === undefined ? nothing : shortMoney(zg, "zg", decimals),
          ],
          isEmpty,
        ),
        actions([
          button({
            hook: "js-take-funds",
            text: tr("Withdraw"),
            kind: "secondary",
            data: { "company-id": companyId, "withdraw-tax": Math.round(tax) },
          }),
          button({
            hook: "js-add-funds",
            text: tr("Refill"),
            kind: "green",
            data: { "company-id": companyId },
          }),
        ]),
      ]),
    ),
  );
