import { html } from "lit-html";
import { inWords } from "../../formats/counts";
import { tr } from "../../texts";
import type { Content } from "../parts/content";
import { roundButton } from "../parts/person";

interface TimeLeft {
  /** The time of the lot has run out: nobody else sees it. */
  readonly expired: boolean;
  readonly time_left_days: number;
  readonly time_left_hours: number;
  readonly time_left_minutes: number;
}

interface OwnLot {
  readonly lot: TimeLeft & { readonly id: number };
  /** A tile: what is sold, and how much of it is left. */
  readonly tile: Content;
  readonly price: Content;
  /** The hook of the gear that leads to the lot's settings. */
  readonly hook: string;
}

const timeLeft = ({ expired, ...left }: TimeLeft) =>
  expired
    ? html`<span class="c-own-lot__end">${tr("Lot has expired")}</span>`
    : [
        inWords(left.time_left_days, "day"),
        inWords(left.time_left_hours, "hour"),
        inWords(left.time_left_minutes, "minute"),
      ].join(" ");

/** Something of one's own that is on the market; it stands in a card. */
export const ownLot = ({ lot, tile, price, hook }: OwnLot) => html`
  <div class="c-panel c-offer">
    ${tile}
    <div>
      ${price}
      <p class="c-row__text">${tr("Time left")}<br />${timeLeft(lot)}</p>
    </div>
    ${roundButton({
      hook,
      icon: "gear",
      label: tr("Edit the lot"),
      data: { "lot-id": lot.id },
    })}
  </div>
`;
