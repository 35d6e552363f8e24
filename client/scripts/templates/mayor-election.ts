/*
 * Draws a mayor election at the stage that info.status names. During "participate" it offers the
 * way to stand, during "vote" a button beside each candidate, and at "result" the winner on top
 * and the votes of each applicant. The list of applicants is there at every stage, and any other
 * status leaves just that list.
 */
import { html, nothing } from "lit-html";
import type { MayorCandidate, MayorCandidates, MayorElection } from "../requests/replies/elections";
import { tr, withColon } from "../texts";
import { card, panel } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { figure } from "./parts/figure";
import { head } from "./parts/head";
import { to } from "./parts/links";
import { face, personRow } from "./parts/person";
import { section } from "./parts/section";
import { answer } from "./parts/vote";
import { wayToMore } from "./parts/way-to-more";

interface Shown {
  readonly candidates: MayorCandidates;
  readonly info: MayorElection;
}

/**
 * An empty name and the marker NO_PARTY both read as having no party. A real name is shown as it
 * is, without translation.
 */
const partyOf = ({ User: { party_name: name } }: MayorCandidate) =>
  name && name !== "NO_PARTY" ? name : tr("Without a party");

const winner = (one: MayorCandidate) =>
  section(
    tr("Winner"),
    card([
      head({
        picture: face({ avatar: one.User.avatar, size: 96, isMayor: true }),
        name: one.User.username,
        text: partyOf(one),
      }),
      panel(figure(`${withColon(tr("Votes"))} ${one.Election.votes}`, one.Election.votes)),
    ]),
  );

function candidate(one: MayorCandidate, { info }: Shown) {
  const { id, votes } = one.Election;
  // A function, so the button is built only for a player who can still vote. The voted flag
  // belongs to the election and not to a candidate, so one vote takes the button from all rows.
  const vote = () => answer({ hook: "js-vote", text: tr("Vote"), data: { "candidate-id": id } });
  // Spreading false adds no keys, so before the result the row has no value at all, and the votes
  // so far stay hidden.
  return personRow({
    avatar: one.User.avatar,
    name: one.User.username,
    text: partyOf(one),
    ...(info.status === "result" && {
      value: html`<small>${withColon(tr("Votes"))}</small> ${votes}`,
    }),
    buttons: info.status === "vote" && !info.voted ? vote() : nothing,
  });
}

export function mayorElection(shown: Shown) {
  const { candidates, info } = shown;
  // Nothing here takes the winner out of this list, so at the result the same person can stand
  // both on top and among the applicants.
  const all = candidates.candidates;
  return html`
    ${info.status === "result" && candidates.winner ? winner(candidates.winner) : nothing}
    ${section(
      tr("Applicants"),
      card(
        all.length > 0
          ? all.map((one) => candidate(one, shown))
          : emptyText(tr("Nobody stands for election yet")),
      ),
      all.length,
    )}
    ${
      info.status === "participate" && !info.isCandidate
        ? wayToMore({ text: "To nominate", link: to("mayor-election/add") })
        : nothing
    }
  `;
}
