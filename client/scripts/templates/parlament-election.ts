/*
 * Lists the parties that stand for parliament, each in a card with its leader and a button to vote
 * for it, or shows a text when there are none.
 */
import { html, nothing } from "lit-html";
import type { ParliamentCandidates } from "../requests/replies/elections";
import { tr, withColon } from "../texts";
import { standingParty } from "./parties/standing-party";
import { actions } from "./parts/actions";
import { card, panel } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { section } from "./parts/section";
import { answer } from "./parts/vote";

const vote = (id: number) =>
  answer({ hook: "js-vote", text: tr("Give a vote"), data: { "party-id": id } });

/**
 * One vote covers the whole election: once it is given, the buttons go from all the cards. The
 * count is the reply's own, not the length of the list.
 */
export const parliamentElection = ({
  candidates,
  count,
  is_voted: hasVoted,
}: ParliamentCandidates) => html`
  ${section(
    tr("Parties"),
    candidates.length > 0
      ? candidates.map(({ Party: party }) =>
          card([
            standingParty({ party, hook: "js-party-name" }),
            panel([
              html`<p>${withColon(tr("Leader"))} <b>${party.Master.username}</b></p>`,
              hasVoted ? nothing : actions(vote(party.id)),
            ]),
          ]),
        )
      : card(emptyText(tr("No party stands for election yet"))),
    count,
  )}
`;
