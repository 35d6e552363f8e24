/*
 * Lists the companies of the city, with a way to open another below them. Without companies a card
 * with a picture and a hint takes the place of the list, the heading shows 0, and the way to a new
 * company stays.
 */
import type { PublicCompany } from "../../requests/replies/companies";
import { tr } from "../../texts";
import { companyCard } from "../business/company-card";
import { card } from "../parts/card";
import { to } from "../parts/links";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";
import { wayToMore } from "../parts/way-to-more";

export const publicCompanies = (companies: readonly PublicCompany[]) => [
  section(
    tr("Public company"),
    companies.length > 0
      ? companies.map((company) => companyCard(company, "js-goto-company"))
      : card(
          standIn({
            picture: "factory",
            title: tr("No companies yet"),
            text: tr("A bakery needs little money to begin with"),
          }),
        ),
    companies.length,
  ),
  wayToMore({ text: "Open Company", link: to("maria/create-company") }),
];
