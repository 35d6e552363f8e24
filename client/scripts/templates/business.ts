/*
 * Draws the player's companies with a way to found another, or says what to do when there are
 * none. The gate replaces the whole screen only for a player without companies; otherwise it is
 * passed on to the link.
 */
import { nothing } from "lit-html";
import type { CompanyCard } from "../requests/replies/companies";
import { tr } from "../texts";
import { companyCard } from "./business/company-card";
import { card } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { type LevelGate, levelGate } from "./parts/level-gate";
import { to } from "./parts/links";
import { type Pages, pagedList } from "./parts/paged-list";
import { wayToMore } from "./parts/way-to-more";

interface Shown {
  readonly list: Pages<CompanyCard>;
  /** What still keeps the player from founding one. */
  readonly gate: LevelGate | undefined;
}

const foundOne = (gate: LevelGate | undefined) =>
  wayToMore({ gate, text: "Open Company", link: to("business/create-company") });

export function business({ list, gate }: Shown) {
  // True only when the first page has arrived and is empty. Before that pages[0] is undefined, so
  // a list still loading isn't taken for an empty one.
  const isEmpty = list.pages[0]?.length === 0;
  if (isEmpty && gate) return card(levelGate(gate));
  const none = emptyText(tr("No companies yet"), tr("A bakery needs little money to begin with"));
  if (isEmpty) return [card(none), foundOne(gate)];
  const companies = pagedList(list, {
    id: "js-main-list-content-companies",
    // The hook is handed in, so companyCard itself doesn't decide what a press does.
    item: (company) => companyCard(company, "js-goto-company"),
    none: nothing,
  });
  // Each company has a card of its own.
  return list.pages.length > 0 ? [companies, foundOne(gate)] : card(companies);
}
