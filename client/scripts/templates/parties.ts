import { html, nothing } from "lit-html";
import type { PartyList } from "../requests/parties";
import { tr } from "../texts";
import { partyRow } from "./parties/party-row";
import { button } from "./parts/button";
import { card } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { icon } from "./parts/icon";
import { screenFooter } from "./parts/screen-layout";
import { searchField } from "./parts/search-field";
import { section } from "./parts/section";

interface Shown extends PartyList {
  /** The level from which on players can found a party. */
  readonly from: number;
}

const founding = ({ currentLevel: level, from }: Shown) =>
  level > 0 && level >= from
    ? button({
        hook: "js-create-party",
        text: html`${icon("add-amount")} ${tr("Create Party")}`,
        isBig: true,
      })
    : button({
        hook: "",
        kind: "secondary",
        disabled: true,
        text: html`${icon("lock")} ${tr("It will be available from")} ${from} ${tr("level")}`,
      });

export function parties(shown: Shown) {
  const { memberOfParty: own, parties: all } = shown;
  const hook = "js-show-info";
  return html`
    ${searchField({ label: tr("Party search"), hook: "js-search" })}
    ${own ? section(tr("Your party"), card(partyRow(own.Party, { hook }))) : nothing}
    ${section(
      tr("All parties"),
      card(
        all.length > 0
          ? all.map(({ Party: party }) => partyRow(party, { hook }))
          : emptyText(tr("No party has such a name")),
      ),
      all.length,
    )}
    ${own ? nothing : screenFooter(founding(shown))}
  `;
}
