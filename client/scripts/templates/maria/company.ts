import type { CompanyInfo } from "../../requests/replies/companies";
import { balanceCard } from "../business/balance";
import { isOutOfMoney, manufactured } from "../business/manufactured";
import type { Content } from "../parts/content";

/** What a company of the city has and makes: it keeps no gold, and its mayor doesn't work there. */
export function publicCompany({ company }: CompanyInfo): Content {
  const { id: companyId, current_production: product } = company;
  return [
    balanceCard({
      companyId,
      zd: Math.floor(company.zd_balance),
      decimals: 0,
      tax: company.withdraw_tax,
      isEmpty: isOutOfMoney(product),
    }),
    manufactured({ companyId, product, canStart: company.can_start_production }),
  ];
}
