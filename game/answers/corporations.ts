import type { CompanySummary } from "../../client/scripts/requests/replies/corporations";
import type { Company } from "../world/company";
import { type Answers, whole } from "./answer";
import { companyPicture } from "./profile";

const perPage = 20;

/** One page of a list, and whether another one follows. */
function pageOf<Item>(all: readonly Item[], page = 1, size = perPage) {
  const end = page * size;
  return { items: all.slice(end - size, end), nextPage: end < all.length };
}

export const corporations: Answers = {
  "business.corporationList"({ page }, player) {
    const own = player.world.corporations.filter((one) => one.sharesOf(player) > 0);
    const { items, nextPage } = pageOf(own, whole(page));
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
    const { items, nextPage } = pageOf(
      corporation.companies,
      whole(page),
      limit === undefined ? perPage : whole(limit),
    );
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

const summaryOf = ({ id, name, city, type, vacancies }: Company): CompanySummary => ({
  id,
  name,
  city: city.name,
  img: companyPicture(type),
  manager_id: 0,
  employees: vacancies.filter(({ worker }) => worker).length,
  foreign_employees: 0,
  employees_limit: vacancies.length,
  is_hiring: vacancies.some(({ worker }) => !worker),
});
