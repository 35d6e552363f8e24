import type { CompanySummary } from "../../client/scripts/requests/replies/corporations";
import type { Company } from "../world/company";
import { type Answers, whole } from "./answer";
import { cardOf } from "./company-reply";
import { pageOf } from "./page";

export const corporations: Answers = {
  "business.corporationList"({ page }, player) {
    const own = player.world.corporations.filter((one) => one.sharesOf(player) > 0);
    const { items, nextPage } = pageOf(own, page);
    return {
      corporations: items.map(({ id, logo, name, companies }) => ({
        id,
        img: logo,
        name,
        companies_count: companies.length,
      })),
      paging: { Corporation: { nextPage } },
      currentLevel: player.level,
    };
  },

  "business.corporationInfo"({ corporationId, page, limit }, player) {
    const corporation = player.world.corporation(whole(corporationId));
    const { items, nextPage } = pageOf(corporation.companies, page, limit);
    const { id, name, logo, purse } = corporation;
    return {
      currentCorporation: { id, name, logo, zd_balance: purse.zd, zg_balance: purse.zg },
      companies: items.map(summaryOf),
      paging: { Company: { nextPage } },
      is_manager: corporation.managers.includes(player),
      userId: player.id,
    };
  },

  "business.corporationDividends": () => ({ dividends_info: [] }),
};

const summaryOf = (company: Company): CompanySummary => ({
  ...cardOf(company),
  manager_id: company.manager?.id ?? 0,
});
