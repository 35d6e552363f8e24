/*
 * Draws the results of a parliamentary election as two sections, the parties that passed and those
 * that did not. Both lists go through `result`, which makes one card per party with its votes, its
 * leader and the votes from friendly parties. The order of the cards is that of the reply: the
 * chosen direction is just shown in the select field, and nothing is sorted here.
 */
import { html, nothing } from "lit-html";
import type {
  CandidateParty,
  ParliamentResult,
  PartyVotes,
} from "../../requests/replies/elections";
import { tr, withColon } from "../../texts";
import { card } from "../parts/card";
import { selectField } from "../parts/field";
import { fold } from "../parts/fold";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { standingParty } from "./standing-party";

interface Shown extends ParliamentResult {
  readonly direction: string;
  /**
   * Ids of the parties whose friendly votes are unfolded: with 7 in the set, the fold of party 7
   * is drawn open.
   */
  readonly open: ReadonlySet<number>;
}

function result(party: CandidateParty, votes: PartyVotes, open: ReadonlySet<number>) {
  // A party without such votes gets no fold at all, rather than an empty one.
  const { friend_party_votes: friends } = votes;
  // Without a positive id the leader's row has no hook and no user id, so it names the leader but
  // leads to no profile. Spreading the false that `id > 0` then gives adds nothing to the row.
  const { id, username } = party.Master;
  return card([
    standingParty({
      party,
      hook: "js-goto-party",
      value: html`<small>${withColon(tr("Votes"))}</small> ${votes.votes}`,
    }),
    row({
      title: `${withColon(tr("Leader"))} ${username}`,
      ...(id > 0 && { hook: "js-profile", data: { "user-id": id } }),
    }),
    friends.length > 0
      ? fold({
          title: tr("Votes from friendly party"),
          hook: "js-friendly-votes",
          data: { "party-id": party.id },
          isOpen: open.has(party.id),
          content: () =>
            friends.map(({ party_name: name, count }) =>
              row({ title: `${tr("from party")} ${name}`, value: count }),
            ),
        })
      : nothing,
  ]);
}

/**
 * The votes stand under a different key in each list, so both are renamed before `result` sees
 * them. The headings take their counts from the reply, not from the length of the lists.
 */
export const parliamentResults = ({ direction, open, ...all }: Shown) => html`
  ${selectField({
    label: tr("Results"),
    hook: "js-sort-lots",
    selected: direction,
    choices: [
      { value: "desc", text: tr("Votes count (descending)") },
      { value: "asc", text: tr("Votes count (ascending)") },
    ],
  })}
  ${section(
    tr("Passed"),
    all.parliament.map(({ Party, CityParliamentaryParty: votes }) => result(Party, votes, open)),
    all.parliament_count,
  )}
  ${section(
    tr("Not passed"),
    all.candidates.map(({ Party, PartyParliamentaryRequest: votes }) => result(Party, votes, open)),
    all.candidates_count,
  )}
`;
