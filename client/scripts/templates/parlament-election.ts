import { html, nothing } from "lit-html";
import type { ParliamentCandidates } from "../requests/replies/elections";
import { tr } from "../texts";
import { standingParty } from "./parties/standing-party";
import { button } from "./parts/button";
import { card, panel } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { section } from "./parts/section";

interface Shown extends ParliamentCandidates {
  readonly busy: string | undefined;
}

type Party = ParliamentCandidates["candidates"][number]["Party"];

function vote({ id }: Party, busy: string | undefined) {
  const key = `js-vote ${id}`;
  return button({
    hook: "js-vote",
    key,
    text: tr("Give a vote"),
    busyText: tr("Voting"),
    busy,
    data: { "party-id": id, key },
  });
}

export const parliamentElection = ({ candidates, count, is_voted: hasVoted, busy }: Shown) => html`
  ${section(
    tr("Parties"),
    candidates.length > 0
      ? candidates.map(({ Party: party }) =>
          card([
            standingParty({ party, hook: "js-party-name" }),
            panel([
              html`<p>${tr("Leader")}: <b>${party.Master.username}</b></p>`,
              hasVoted ? nothing : html`<div class="c-actions">${vote(party, busy)}</div>`,
            ]),
          ]),
        )
      : card(emptyText(tr("No party stands for election yet"))),
    count,
  )}
`;
