import { html, nothing } from "lit-html";
import type { MayorCandidate, MayorCandidates, MayorElection } from "../requests/replies/elections";
import { tr } from "../texts";
import { button } from "./parts/button";
import { card, panel } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { figure } from "./parts/figure";
import { head } from "./parts/head";
import { icon } from "./parts/icon";
import { to } from "./parts/links";
import { face, personRow } from "./parts/person";
import { screenFooter } from "./parts/screen-layout";
import { section } from "./parts/section";

interface Shown {
  readonly candidates: MayorCandidates;
  readonly info: MayorElection;
  readonly busy: string | undefined;
}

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
      panel(figure(`${tr("Votes")}: ${one.Election.votes}`, one.Election.votes)),
    ]),
  );

function candidate(one: MayorCandidate, { info, busy }: Shown) {
  const { id, votes } = one.Election;
  const key = `js-vote ${id}`;
  const vote = () =>
    button({
      hook: "js-vote",
      key,
      text: tr("Vote"),
      busyText: tr("Voting"),
      busy,
      data: { "candidate-id": id, key },
    });
  return personRow({
    avatar: one.User.avatar,
    name: one.User.username,
    text: partyOf(one),
    ...(info.status === "result" && { value: html`<small>${tr("Votes")}:</small> ${votes}` }),
    buttons: info.status === "vote" && !info.voted ? vote() : nothing,
  });
}

const nominate = () =>
  button({
    hook: "js-goto-dialog",
    text: html`${icon("add-amount")} ${tr("To nominate")}`,
    isBig: true,
    data: to("mayor-election/add"),
  });

export function mayorElection(shown: Shown) {
  const { candidates, info } = shown;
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
    ${info.status === "participate" && !info.isCandidate ? screenFooter(nominate()) : nothing}
  `;
}
