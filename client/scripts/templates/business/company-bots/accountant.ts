/*
 * Describes the accountant to `botPanel`, which shows the price while nobody is hired and the
 * settings afterwards.
 */
import { accountant } from "../../../requests/replies/company-bots";
import { tr, withColon } from "../../../texts";
import { actions } from "../../parts/actions";
import { amountField } from "../../parts/amount-field";
import { button } from "../../parts/button";
import { priced } from "../../parts/money";
import { priceTag } from "../../parts/price";
import { type Bots, botPanel } from "./bot-panel";

/** Keeps the company's balance up from the corporation's money. */
export function accountantPanel(bots: Bots) {
  // Renamed, because `settings` below gets a `sum` of its own, the one saved with the bot.
  const { companyInfo, sum: typed } = bots;
  const { company, companyBotsPrices: prices } = companyInfo;
  return botPanel(bots, {
    type: accountant,
    name: "Accountant",
    level: 1,
    text: "Accountant description",
    price: prices && priceTag({ now: priced(prices.createAccountant, "zg") }),
    // What was typed comes before what is saved. The `??` falls back only when nothing was typed,
    // so a field that the player has emptied stays empty. An unreadable record turns off both the
    // field and the button; a missing flag counts as readable.
    settings: ({ sum, isUnreadable: disabled = false }) => [
      amountField({
        label: withColon(tr("Acountant sum description")),
        name: "accountant-sum",
        hook: "js-accountant-sum",
        placeholder: tr("Accountant enter sum"),
        value: typed ?? sum,
        step: 0.01,
        tapStep: 100,
        disabled,
      }),
      actions(
        button({
          hook: "js-update-accountant",
          text: tr("Update"),
          busyText: tr("Updating"),
          disabled,
          data: { "company-id": company.id },
        }),
      ),
    ],
  });
}
