/*
 * Builds the popup shown after a kick in a fight between cities: what this kick brought, the
 * player's total and the time left. The frame and the buttons come from `kickPopup`, which gets
 * the next price as it is.
 */
import { html } from "lit-html";
import { distanceTo } from "../../formats/durations";
import { formatCurrency } from "../../formats/money";
import type { BigFightKick } from "../../requests/replies/events";
import { tr } from "../../texts";
import { boldCount } from "../parts/filled";
import { message } from "../parts/message";
import { kickPopup } from "./kick-popup";

/**
 * Rounds before formatting, so 1234.6 is shown as 1235 in currency format. The full stop belongs
 * to the result, so callers add none.
 */
const points = (damage: number) =>
  html`${boldCount(damage, "{count} points", formatCurrency(Math.round(damage)))}.`;

export const bigFightKick = ({ kick_report: report, next_kick_cost: next }: BigFightKick) =>
  kickPopup({
    next,
    title: tr("A great blow!"),
    content: [
      message(html`${tr("You bring your city")} ${points(report.kick_damage)}`),
      html`
        <p>${tr("Total you have brought")} ${points(report.full_damage)}</p>
        <p>
          ${tr("To the end of a Big fight left")} <b>${distanceTo(report.time_to_end)}</b>,
          ${tr("continue to participate. The more good punches - the closer we are to win.")}
        </p>
      `,
    ],
  });
