/*
 * Draws one company as a card for lists: its name and city, its product, how full its storage is,
 * and its staff. The caller gives the hook for the first row, so the same card can lead to
 * different screens. Parts without data are left out.
 */
import { html, nothing } from "lit-html";
import { onServer } from "../../models/server-address";
import type { PublicCompany } from "../../requests/replies/companies";
import { tr, withColon } from "../../texts";
import { plain } from "../inventory/stored-item";
import { badge } from "../parts/badge";
import { card, panel } from "../parts/card";
import { goal } from "../parts/goal";
import { itemTile } from "../parts/item-tile";
import { picture } from "../parts/picture";
import { row } from "../parts/row";

type Production = NonNullable<PublicCompany["current_production"]>;

/** The server tells one status in Russian to everybody, and none of a city's companies. */
const standstill = (status: string) => tr(status || "The office can not afford");

/**
 * The count shows while production runs, even at 0, and after a stop only if something is there:
 * stopped with 3 shows 3, stopped with 0 shows no count.
 */
const production = ({ currently_producing: runs, ...product }: Production) =>
  row({
    picture: itemTile({
      src: onServer(product.img),
      name: product.name,
      count: runs || product.quantity > 0 ? product.quantity : undefined,
    }),
    title: withColon(tr(runs ? "Production in progress" : "Production stopped")),
    text: runs ? plain(product.name) : standstill(product.production_status_title),
  });

/** One company among others: a tap leads to it. */
export function companyCard(company: PublicCompany, hook: string) {
  // An undefined `is_hiring` means that it isn't known, and then nothing is shown; false is an
  // answer and shows as not hiring. A company without a product gets the badge for not working
  // too, since `product?.` gives undefined.
  const { id, img, name, city, current_production: product, storage, is_hiring: hires } = company;
  // Foreign workers count towards the same limit: 3 employees and 2 foreign ones with a limit of
  // 10 show as 5 / 10.
  const staff = company.employees + company.foreign_employees;
  return card(html`
    <div class="js-company-${id}">
      ${row({
        picture: picture({ src: `./images${img}`, size: 64 }),
        title: name,
        text: city,
        value: product?.currently_producing ? null : badge(tr("Not working"), "danger"),
        hook,
        data: { "company-id": id },
      })}
      ${product ? production(product) : null}
      ${
        storage.max_prod > 0
          ? panel(
              goal({ title: tr("Storage"), value: storage.prod_load, needed: storage.max_prod }),
            )
          : null
      }
      ${row({
        title: `${tr("Employees:")} ${staff} / ${company.employees_limit}`,
        value:
          hires === undefined
            ? nothing
            : html`<span class=${hires ? "" : "c-short"}>${tr(hires ? "hiring" : "not_hiring")}</span>`,
      })}
    </div>
  `);
}
