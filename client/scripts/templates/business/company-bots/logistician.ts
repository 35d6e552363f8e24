import { nothing } from "lit-html";
import { type CompanyBot, logistician } from "../../../requests/replies/company-bots";
import { tr } from "../../../texts";
import { actions } from "../../parts/actions";
import { amountField } from "../../parts/amount-field";
import { button } from "../../parts/button";
import type { Content } from "../../parts/content";
import { priced } from "../../parts/money";
import { payButton, priceTag } from "../../parts/price";
import { type Bots, botPanel } from "./bot-panel";

/** Only companies above the first level are known to pay in gold. */
function priceOf({ companyInfo }: Bots, what: "createLogistican" | "logisticanLvlUp") {
  const { company, companyBotsPrices: prices } = companyInfo;
  if (!prices) return nothing;
  return priceTag({
    now: company.company_level > 1 ? priced(prices[what], "zg") : prices[what],
    ...(prices[`${what}HasDiscount`] && { before: prices[`${what}OldPrice`] }),
  });
}

const wayToNextLevel = (bots: Bots, disabled: boolean) => {
  const { company } = bots.companyInfo;
  return actions([
    priceOf(bots, "logisticanLvlUp"),
    company.company_level > 1
      ? payButton({
          hook: "js-upgrade",
          text: tr("Lvl up"),
          busyText: tr("Upgrading"),
          currency: "zg",
          disabled,
          data: { "bot-type": logistician, "company-id": company.id },
        })
      : nothing,
  ]);
};

/** How much the logistician is to keep of a resource: what was typed comes before what is saved. */
export const minimumOf = (
  id: number,
  saved: CompanyBot["values"],
  typed: Readonly<Record<string, string>>,
): string => typed[id] ?? (saved ? (saved[id] ?? "") : "0");

/** How much it keeps of each resource that the product takes. */
function minimums({ companyInfo: { company }, amounts }: Bots, values?: CompanyBot["values"]) {
  const { id: companyId, current_production: product } = company;
  if (!product?.resources.length) return nothing;
  return [
    product.resources.map(({ id, title }) =>
      amountField({
        label: title,
        name: `resource-${id}`,
        hook: "js-logistican-count",
        value: minimumOf(id, values, amounts),
        data: { "type-id": id },
      }),
    ),
    actions(
      button({
        hook: "js-update-logistican",
        text: tr("Update"),
        busyText: tr("Updating"),
        data: { "company-id": companyId },
      }),
    ),
  ];
}

/** Moves goods between the company and the corporation; its second level is its highest. */
export function logisticianPanel(bots: Bots): Content {
  const level = bots.companyInfo.companyBots?.[logistician]?.level || 1;
  return botPanel(bots, {
    type: logistician,
    name: "Logistician",
    level,
    text: level > 1 ? "Logistican description2" : "Logistican description1",
    price: priceOf(bots, "createLogistican"),
    settings: ({ values, isUnreadable = false }) =>
      level > 1 ? minimums(bots, values) : wayToNextLevel(bots, isUnreadable),
  });
}
