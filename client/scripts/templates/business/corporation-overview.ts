/*
 * Draws the overview of a corporation: its managers and then its companies, each company as a card
 * of its own. A group with no entries is left out along with its title, so a corporation with
 * neither gives no sections.
 */
import { html, nothing } from "lit-html";
import { mostManagers } from "../../models/most-managers";
import type { CorporationCard } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { plain } from "../inventory/stored-item";
import { card, panel } from "../parts/card";
import { goal } from "../parts/goal";
import { personRow } from "../parts/person";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";

/**
 * `current_production` may be absent, so the row for it needs both a product and its
 * `currently_producing` flag. Workers are the local and foreign ones together: 3 and 2 show as 5.
 */
function company(one: CorporationCard["companies"][number]) {
  const { current_production: product, storage_level: storage } = one;
  return card([
    row({
      picture: picture({ src: `./images${one.img}`, size: 64 }),
      title: one.name,
      text: `${one.type_name}, ${one.city}`,
      hook: "js-company-overview",
      data: { "company-id": one.id },
    }),
    product?.currently_producing
      ? row({ title: tr("Production in progress"), value: plain(product.name) })
      : nothing,
    row({ title: tr("Workers"), value: one.employees + one.foreign_employees }),
    panel(goal({ title: tr("Storage"), value: storage.prod_load, needed: storage.max_prod })),
  ]);
}

/**
 * The title of the managers' section also tells how many there are against `mostManagers`, which
 * is only shown here and limits nothing.
 */
export function corporationOverview({ currentCorporation, companies }: CorporationCard) {
  const { managers } = currentCorporation;
  return html`
    ${
      managers.length > 0
        ? section(
            tr("Management"),
            card(
              managers.map(({ User }) =>
                personRow({ avatar: User.avatar, name: User.username, text: tr("Manager") }),
              ),
            ),
            ` ${managers.length} / ${mostManagers} `,
          )
        : nothing
    }
    ${companies.length > 0 ? section(tr("Companies"), companies.map(company)) : nothing}
  `;
}
