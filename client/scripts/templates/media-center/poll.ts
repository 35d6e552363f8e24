/*
 * Builds the card of one poll from the constant answers below: the question, the award, a panel
 * for each answer and a last row for an answer of one's own.
 */
import { html } from "lit-html";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { money } from "../parts/money";
import { progressBar } from "../parts/progress-bar";
import { row } from "../parts/row";

/**
 * `share` sets the length of the bar out of 100 and `votes` is printed as it is; neither is worked
 * out from the other.
 */
const answers = [
  { text: "Full Plates", share: 30, votes: 135 },
  { text: "Harbour League", share: 50, votes: 135 },
  { text: "Workshop Union", share: 25, votes: 64, isOwn: true },
  { text: "Nobody at all", share: 5, votes: 4 },
];

export const poll = () =>
  card([
    row({ title: tr("Who will win the next parliamentary election?") }),
    row({ title: tr("Award"), value: money(8, "zd") }),
    answers.map(({ text, share, votes, isOwn }) =>
      panel([
        html`<p class="c-sum"><span>${isOwn ? html`<b>${tr(text)}</b>` : tr(text)}</span><b>${votes}</b></p>`,
        progressBar({ value: share, max: 100 }),
      ]),
    ),
    row({ title: tr("An answer of your own") }),
  ]);
