import { html, nothing } from "lit-html";
import { withLevel } from "../../formats/punctuation";
import type { ForeignWorkers, SpecialistOffer } from "../../requests/replies/staff";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { money } from "../parts/money";
import { priceTag } from "../parts/price";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";

/**
 * Adds to the server's reply a tally that the screen keeps itself.
 */
interface Shown extends ForeignWorkers {
  /** How many of each kind the player has hired since the screen opened, by the kinds' ids. */
  readonly hired: ReadonlyMap<number, number>;
}

export function hiringMigrants({ companyId, available, hired }: Shown) {
  if (!available)
    return card(
      standIn({
        picture: "factory",
        title: tr("No slots available"),
        text: tr("Dismiss someone or expand the number of slots"),
        action: button({ hook: "js-back", text: tr("Back"), isBig: true }),
      }),
    );

  // The count of those hired shows once the map has an entry for the kind. It is found by
  // `foreign_worker_type_id`, the same id that the button sends as "worker-id".
  const offer = (kind: SpecialistOffer) => {
    const id = kind.foreign_worker_type_id;
    // Cut, not rounded: 12.9 becomes 12. The price shown and the "worker-salary" on the button
    // both use this value, so they agree.
    const salary = Math.trunc(kind.salary);
    return row({
      title: kind.description,
      text: html`
        ${withLevel(kind.profession_name, kind.level)}<br />
        ${priceTag({ now: money(salary, "zd"), unit: `/ ${tr("pp")}` })}
        ${hired.has(id) ? html`<br />${withColon(tr("Hired"))} <b>${hired.get(id)}</b>` : nothing}
      `,
      value: button({
        hook: "js-hire-worker",
        text: tr("Hire"),
        data: { "worker-id": id, "company-id": companyId, "worker-salary": salary },
      }),
    });
  };
  return section(tr("Available for hire"), card(available.map(offer)));
}
