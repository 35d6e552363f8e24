/*
 * Draws a player's medals below a card with name, level and prestige, and leaves the two lists to
 * `awards`.
 */
import { html } from "lit-html";
import { fullAmount } from "../../formats/money";
import { replace } from "../../formats/strings";
import type { Medals } from "../../requests/replies/profile";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { head } from "../parts/head";
import { icon } from "../parts/icon";
import { awards } from "./awards";

export function userAwards({ user: { User: user }, medalsArray }: Medals) {
  const { user_has: received, user_has_not: missing } = medalsArray;
  const all = received.length + missing.length;
  // With 3 medals received and 7 missing it reads "3 of 10". `awards` gets it for the first list
  // only.
  const count = replace({ "{count}": received.length, "{all}": all }, tr("{count} of {all}"));
  return html`
    ${card(
      head({
        name: user.username,
        text: `${tr("Level")} ${user.level}`,
        value: html`<span>${icon("prestige")} ${fullAmount(user.prestige)}</span>`,
      }),
    )}
    ${awards(medalsArray, count)}
  `;
}
