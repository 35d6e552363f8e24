/*
 * Puts together the main tab of a company: helpers, balance, the manager's own shift and the
 * product. `overall` takes the record apart and gives each card just the fields it needs.
 */
import { html, nothing } from "lit-html";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import type { EnergyChoice } from "../parts/energy-choice";
import { balanceCard } from "./balance";
import type { Company } from "./company-frame";
import { isOutOfMoney, manufactured } from "./manufactured";
import { ownShift } from "./own-shift";

interface Shown extends Pick<Company, "companyInfo"> {
  /** The helpers of a corporation's company. */
  readonly bots: Content;
  readonly energy: EnergyChoice;
}

/** What a company has, does and makes. */
export function overall({ companyInfo, bots, energy }: Shown): Content {
  // The same product goes to the balance card, as a check for lack of money, and to the card of
  // what is made. Without `managerJobInfo` the card of the shift is left out.
  const { company, managerJobInfo: job } = companyInfo;
  const { id: companyId, current_production: product } = company;
  return [
    bots ? card(html`<div class="js-company-bots">${bots}</div>`) : nothing,
    balanceCard({
      companyId,
      zd: company.zd_balance,
      zg: company.zg_balance,
      tax: company.withdraw_tax,
      isEmpty: isOutOfMoney(product),
    }),
    job ? ownShift({ companyId, job, ...energy }) : nothing,
    manufactured({ companyId, product, canStart: company.can_start_production }),
  ];
}
