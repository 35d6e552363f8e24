/*
 * Shows a company to those who don't run it: what it makes, who manages it, how many work there,
 * how full its storage is and which corporation it is in. It is a single template over one reply,
 * and the sections for product and corporation drop out when there is nothing to tell.
 */
import { html, nothing } from "lit-html";
import type { CompanyShortInfo } from "../../requests/replies/companies";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { goal } from "../parts/goal";
import { head } from "../parts/head";
import { personRow } from "../parts/person";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { productRow } from "./manufactured";

/** What anybody may know of a company. */
export function companyOverview({ company, manager, storageLevel }: CompanyShortInfo) {
  // The corporation is read without a check, so the reply must hold that object even for a company
  // that is in none; an empty or missing name is what leaves the section out.
  const { corporation, current_production: product } = company;
  // Own and foreign workers are counted together: 4 and 3 of 10 possible show as 7 from 10.
  // Without a manager this row stays, and the heading above it changes from manager to employees.
  const staff = company.employees + company.foreign_employees;
  return html`
    ${card(
      head({
        picture: picture({ src: `./images${company.img}`, size: 88 }),
        name: company.name,
        text: `${company.type}, ${company.city}`,
      }),
    )}
    ${product ? section(tr("Manufactured products"), card(productRow({ product }))) : nothing}
    ${section(
      tr(company.manager_id ? "Manager" : "Employees"),
      card([
        company.manager_id
          ? personRow({ id: company.manager_id, avatar: manager.avatar, name: manager.username })
          : nothing,
        row({ title: tr("Hired"), value: `${staff} ${tr("from")} ${company.employees_possible}` }),
      ]),
    )}
    ${card(
      panel(
        goal({
          title: tr("Storage"),
          value: storageLevel.prod_load,
          needed: storageLevel.max_prod,
        }),
      ),
    )}
    ${
      corporation.name
        ? section(
            tr("In corporation"),
            card(
              row({
                title: corporation.name,
                hook: "js-corp-info",
                data: { "corporation-id": corporation.id },
              }),
            ),
          )
        : nothing
    }
  `;
}
