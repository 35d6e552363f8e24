import { html, nothing } from "lit-html";
import { tr } from "../../texts";
import type { Data } from "./attributes";
import { type Button, button } from "./button";
import { panel } from "./card";
import type { Content } from "./content";
import { icon } from "./icon";

/** A button with which the player decides. */
export const answer = ({ busyText = tr("Voting"), ...looks }: Button) =>
  button({ ...looks, busyText });

interface Side {
  readonly text: string;
  readonly hook: string;
  /** What its button says while it works, where that is no vote. */
  readonly busyText?: string;
}

interface Vote {
  readonly yes: Side;
  readonly no: Side;
  readonly data?: Data;
  readonly disabled?: boolean;
}

/** The two answers to a question. */
export const vote = ({ yes, no, ...question }: Vote) => {
  const side = ({ text, ...how }: Side, sign: "check-green" | "close") =>
    answer({ ...question, ...how, text: html`${icon(sign)} ${text}` });
  return html`<div class="c-vote">${side(yes, "check-green")} ${side(no, "close")}</div>`;
};

interface Tally {
  readonly yes: number;
  readonly no: number;
  /** What the two numbers count. */
  readonly labels: readonly [yes: string, no: string];
}

/** Two numbers side by side, each as wide as its share; without any both are as wide. */
export const tallyBar = (yes: number, no: number) => html`
  <div class="c-tally__bar">
    ${[yes, no].map((count) => html`<span style="flex: ${100 * count + 1}">${count}</span>`)}
  </div>
`;

/** How many were on each side. */
export const tally = ({ yes, no, labels }: Tally) => html`
  <div class="c-tally">
    ${labels.map((label) => html`<span>${label}</span>`)}
    ${tallyBar(yes, no)}
  </div>
`;

interface Bill {
  /** What it is, such as a suggestion. */
  readonly kind: string;
  readonly text: Content;
  /** The decision, where there is one. */
  readonly result?: { readonly text: string; readonly isApproved: boolean };
  /** The answers, or how many gave which. */
  readonly content: Content;
}

/** A question with its answers; it stands in a card. */
export const bill = ({ kind, text, result, content }: Bill) =>
  panel(html`
    <div class="c-bill">
      ${
        result
          ? html`<strong class="c-stamp ${result.isApproved ? "" : "c-stamp--no"}">${result.text}</strong>`
          : nothing
      }
      <p class="c-bill__kind">${kind}</p>
      <h3 class="c-bill__text">${text}</h3>
      ${content}
    </div>
  `);
