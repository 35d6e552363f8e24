/*
 * Builds the popup shown after a vote in the war: what the chosen option receives, the player's
 * total, the strength lost by their things and the time left. The frame and the buttons come from
 * `kickPopup`, which shows a price on the repeat button only if there is a next cost.
 */
import { html } from "lit-html";
import { distanceTo } from "../../formats/durations";
import { quoted } from "../../formats/punctuation";
import type { PrestigeWarKick } from "../../requests/replies/events";
import { tr } from "../../texts";
import { boldCount } from "../parts/filled";
import { message } from "../parts/message";
import { kickPopup } from "./kick-popup";

interface Shown {
  readonly data: PrestigeWarKick;
  /** What the player has kicked for. */
  readonly name: string;
}

/**
 * The option's name comes from the caller, beside the reply. Both damages go to `boldCount` as
 * they are, with no rounding here.
 */
export const prestigeWarKick = ({
  data: { kick_report: report, next_kick_cost: next },
  name,
}: Shown) =>
  kickPopup({
    next,
    title: tr("Your vote has been saved"),
    content: [
      message(html`
        ${tr("Option")} ${quoted(name)} ${tr("receives")} ${boldCount(report.user_damage, "{count} points")}.
      `),
      html`
        <p>${tr("Total you have brought")} ${boldCount(report.total_user_damage, "{count} points")}.</p>
        <p>
          ${tr("Your Prestigious things lost")} <b>${report.prestige_equipment_lost_points}</b>
          ${tr("unit strength")}.
        </p>
        <p>
          ${tr("Until the end of the Titan Survey left")} <b>${distanceTo(report.time_to_end)}</b>,
          ${tr("continue to vote to win your option")}
        </p>
      `,
    ],
  });
