/*
 * Draws the list of parties under a search field. Members see their own party in a section above
 * the others; players without a party get a way to found one at the end, along with whatever still
 * bars them from it.
 */
import { html, nothing } from "lit-html";
import type { PartyList } from "../requests/parties";
import { tr } from "../texts";
import { partyRow } from "./parties/party-row";
import { card } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import type { LevelGate } from "./parts/level-gate";
import { to } from "./parts/links";
import { searchField } from "./parts/search-field";
import { section } from "./parts/section";
import { standIn } from "./parts/stand-in";
import { wayToMore } from "./parts/way-to-more";

/**
 * The filter changes nothing in the list here, which must come already filtered. The flag only
 * chooses the words for an empty one: no such name, or no parties at all. The number beside "All
 * parties" is the length of the list as given.
 */
interface Shown extends PartyList {
  /** True: only parties with such a name as the player looks for. */
  readonly isFiltered: boolean;
  /** What still keeps the player from founding a party. */
  readonly gate: LevelGate | undefined;
}

export function parties({ memberOfParty: own, parties: all, isFiltered, gate }: Shown) {
  const hook = "js-show-info";
  return html`
    ${searchField({ label: tr("Party search"), hook: "js-search", needsThreeLetters: true })}
    ${own ? section(tr("Your party"), card(partyRow(own.Party, { hook }))) : nothing}
    ${section(
      tr("All parties"),
      card(
        all.length > 0
          ? all.map(({ Party: party }) => partyRow(party, { hook }))
          : isFiltered
            ? standIn({ picture: "telescope", title: tr("No party has such a name") })
            : emptyText(tr("No parties yet")),
      ),
      all.length,
    )}
    ${
      own
        ? nothing
        : wayToMore({
            gate,
            text: "Create Party",
            hook: "js-create-party",
            link: to("parties/create-party"),
          })
    }
  `;
}
