/*
 * Builds hooks that take the companies out of a reply and pass them to the host with the trade of
 * each. Replies with pictures give the trade by the image, those about work by the name of the
 * company type. Each hook is listed under the pointer of the request whose reply it can read.
 */
import { tradeNamed, tradeOnPicture } from "../models/trades";
import { type CurrentWork, isEmployed, type Vacancies } from "../requests/work";
import type { CompanyInBrief, Host } from "./host";

interface Pictured {
  readonly id: number;
  readonly img: string;
}

/**
 * `learnTrades` is called for an empty list too, as when the player has no work.
 */
const learnFrom = <Reply>(companiesIn: (reply: Reply) => readonly CompanyInBrief[]) => ({
  after: (host: Host, reply: Reply) => host.learnTrades(companiesIn(reply)),
});

const pictured = ({ id, img }: Pictured) => ({ id, trade: tradeOnPicture(img) });
/**
 * A lone company is wrapped in a list, since the host takes lists only.
 */
const one = learnFrom(({ company }: { readonly company: Pictured }) => [pictured(company)]);
const several = learnFrom(({ companies }: { readonly companies: readonly Pictured[] }) =>
  companies.map(pictured),
);

/** What tells of companies tells what they make: their own screens show that before they have loaded. */
export const tradeHooks = {
  "business.companyInfo": one,
  "business.companyShortInfo": one,
  "business.companyList": several,
  "business.companyListShort": several,
  "business.corporationInfo": several,
  "business.corporationShortInfo": several,
  "cityHall.companies": several,
  "work.current": learnFrom((work: CurrentWork) =>
    isEmployed(work) ? [{ id: work.company_id, trade: tradeNamed(work.company_type) }] : [],
  ),
  "work.vacancies.forProfession": learnFrom(({ vacancies, companyTypes }: Vacancies) =>
    vacancies.map(({ Company: { id, company_type_id: type } }) => ({
      id,
      trade: tradeNamed(companyTypes[type] ?? ""),
    })),
  ),
};
