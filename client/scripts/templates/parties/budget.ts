/*
 * Draws the treasury of a party: its balance in both currencies with a button to donate, then the
 * history of payments, which is left out when empty.
 */
import { html, nothing } from "lit-html";
import { dateAndClock } from "../../formats/dates";
import { replace } from "../../formats/strings";
import type { Treasure } from "../../requests/replies/parties";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { shortMoney } from "../parts/money";
import { row } from "../parts/row";
import { section } from "../parts/section";

/**
 * From the types of payments to text keys. A type that is not listed here is shown as "other
 * expenses".
 */
const kinds: Readonly<Record<string, string>> = {
  donate: "donations",
  level_up: "increasing the level",
  election: "on elections",
};

/**
 * The name is put in after the translation, so each language can place {user} where it needs: for
 * Ann, "from {user}" becomes "from Ann".
 */
const entry = ({ PartyPaymentLog: payment, User }: Treasure["history"][number]) =>
  row({
    title: tr(kinds[payment.type] ?? "other expenses"),
    text: `${replace({ "{user}": User.username }, tr("from {user}"))}, ${dateAndClock(payment.created)}`,
    value: shortMoney(payment.amount, payment.currency),
  });

export function partyBudget({ party, history }: Treasure) {
  // Without a party both balances fall back to 0, and the missing id leaves out the button to
  // donate.
  const { id, zd_balance: zd = 0, zg_balance: zg = 0 } = party?.Party ?? {};
  return html`
    ${section(
      tr("Current balance"),
      card(
        panel([
          html`<div class="c-balance">${shortMoney(zd, "zd")} ${shortMoney(zg, "zg")}</div>`,
          id
            ? actions(
                button({
                  hook: "js-donate",
                  text: tr("Donations"),
                  data: { "party-id": id },
                }),
              )
            : nothing,
        ]),
      ),
    )}
    ${history.length > 0 ? section(tr("History of operations"), card(history.map(entry))) : nothing}
  `;
}
