/*
 * Draws the choice of a friendly party: a search field, the party chosen now, if there is one, and
 * the list of the others. Both parts use `partyRow`, and the hook of a row tells whether its tap
 * adds or removes the friend.
 */
import { html, nothing } from "lit-html";
import type { Unfriendly } from "../../requests/replies/parties";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { icon } from "../parts/icon";
import { searchField } from "../parts/search-field";
import { section } from "../parts/section";
import { partyRow } from "./party-row";

/**
 * The heading shows the count from the reply and not the number of rows, so the two can differ.
 * Without a friend the upper section goes, heading included; without others a text takes the place
 * of the rows.
 */
export const friendlyParty = ({ friend, count, unfriendly: others }: Unfriendly) => html`
  ${searchField({ label: tr("Party name"), hook: "js-search" })}
  ${
    friend
      ? section(
          tr("Selected party"),
          card(partyRow(friend.Party, { hook: "js-remove-friend", sign: icon("check-green") })),
        )
      : nothing
  }
  ${section(
    tr("All parties"),
    card(
      others.length > 0
        ? others.map(({ Party: party }) =>
            partyRow(party, { hook: "js-add-friend", sign: icon("add-amount") }),
          )
        : emptyText(tr("There is no other party")),
    ),
    count,
  )}
`;
