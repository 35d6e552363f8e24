/*
 * Builds the screen where a player stands for mayor: the player's face with a line on whether that
 * is possible, the number of candidates so far, and a button with the price. The gate settles both
 * the line and the button, so the two cannot disagree.
 */
import { html } from "lit-html";
import type { MayorElection } from "../../requests/replies/elections";
import { tr, withColon } from "../../texts";
import { card } from "../parts/card";
import { filled } from "../parts/filled";
import { head } from "../parts/head";
import type { LevelGate } from "../parts/level-gate";
import { money } from "../parts/money";
import { face } from "../parts/person";
import { lockedButton, payButton } from "../parts/price";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";

interface Shown {
  readonly info: MayorElection;
  /** What still keeps the player from standing. */
  readonly gate: LevelGate | undefined;
}

/**
 * With a gate whose from is 5, the line names level 5 in bold and the button is locked; without a
 * gate the player can pay and take part.
 */
export function addCandidate({ info, gate }: Shown) {
  const { candidates, price, user } = info;
  // Both buttons get this, so a player who is still locked out sees the price too. The pay button
  // names the currency once more, and the two must stay the same for the sum shown to match what
  // is asked.
  const cost = money(price, "zd");
  return [
    card([
      head({
        picture: face({ avatar: user.User.avatar, size: 96 }),
        name: tr("Registration is open"),
        text: gate
          ? filled(
              { "{level}": html`<b>${gate.from}</b>` },
              tr("You can participate from level {level}"),
            )
          : tr("You can offer a candidate"),
      }),
    ]),
    section(
      tr("Statistics"),
      card(row({ title: withColon(tr("Registered candidates")), value: candidates })),
    ),
    screenFooter(
      gate
        ? lockedButton({ cost })
        : payButton({
            hook: "js-add-candidate",
            text: tr("Participate"),
            isBig: true,
            currency: "zd",
            cost,
          }),
    ),
  ];
}
