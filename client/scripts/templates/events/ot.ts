/*
 * Draws the page of a war between two teams. `prestigeWar` builds the heading first, as it stands
 * in either case: above a closed gate, or above the sides with prizes and top players below. The
 * war's flags decide the stage and what each side shows, while the user's `team_id` decides for
 * which side they can kick.
 */
import { html, nothing } from "lit-html";
import { media } from "../../formats/pictures";
import type { PrestigeWar, Team } from "../../requests/replies/events";
import { tr } from "../../texts";
import { card } from "../parts/card";
import type { LevelGate } from "../parts/level-gate";
import { money } from "../parts/money";
import { picture } from "../parts/picture";
import { payButton } from "../parts/price";
import { sides } from "../parts/sides";
import { closedEvent } from "./closed-event";
import { course } from "./course";
import { moneyPrize, prizes } from "./prizes";
import { topPlayers } from "./top-players";
import { victory } from "./victory";

interface Shown extends PrestigeWar {
  /** When the war begins or ends, in Unix seconds. */
  readonly until: number;
  /** What still keeps the player from taking part. */
  readonly gate: LevelGate | undefined;
}

/**
 * An announced war never gets as far as the check of `is_result`.
 */
function stageOf({ is_announce, is_result }: PrestigeWar["PrestigeWar"]): string {
  if (is_announce) return tr("Before the start");
  return tr(is_result ? "Finished" : "Ends");
}

function kickButton(id: number, { PrestigeWar: war }: Shown) {
  const { currency, cost } = war.prestige_war_kick_cost;
  // Whatever isn't "zd" is taken as "zg"; button and price share the outcome, so they can't
  // disagree.
  const paid = currency === "zd" ? "zd" : "zg";
  return payButton({
    hook: "btn-score",
    text: "+",
    currency: paid,
    cost: money(Math.abs(cost), paid),
    data: { id },
  });
}

/** Whoever has chosen kicks for nothing else. */
function sideOf(team: Team, other: Team, shown: Shown) {
  // `other` serves only to compare the scores, so the caller passes the two teams in both orders.
  const { PrestigeWar: war, User: user } = shown;
  // A `team_id` of 0 matches either side, so both get a button; with 2, only the team whose id is
  // 2 gets one.
  const canKick = !war.is_announce && !war.is_result && [0, team.id].includes(user.team_id);
  // Shown with the result, or next to the button; while the war runs, the side a player can't kick
  // for shows no score.
  const score = html`<strong class="c-side__score">${team.full_damage}</strong>`;
  // The comparison below is strict: with equal damage neither side is stamped.
  return {
    picture: picture({ src: media(`attachments/prestigewars/${team.image}`), size: 96 }),
    name: team.name,
    content: [
      war.is_result || canKick ? score : null,
      war.is_result && team.full_damage > other.full_damage ? victory() : null,
      canKick ? kickButton(team.id, shown) : null,
    ],
  };
}

/**
 * One currency holds for both prizes, narrowed in the same way as the price of a kick.
 */
const prizesOf = ({ prize_currency, prize, prize_of_best }: PrestigeWar["PrestigeWar"]) => {
  const currency = prize_currency === "zd" ? "zd" : "zg";
  return prizes(tr("Awards party winner"), [
    moneyPrize(tr("event:Participants"), prize, currency),
    moneyPrize(tr("To best participant"), prize_of_best, currency),
  ]);
};

export function prestigeWar(shown: Shown) {
  const { PrestigeWar: war, gate, until } = shown;
  const { name, description, is_announce, is_result, left_team: left, right_team: right } = war;
  // Before the result the countdown gets `until`, also while the war is only announced; afterwards
  // it is left out.
  const about = course({
    name,
    text: description,
    stage: stageOf(war),
    until: is_result ? undefined : until,
  });
  // Comes before the rest, so a player who is kept out sees neither sides nor prizes nor top
  // players.
  if (gate) return html`${card(about)} ${closedEvent(gate)}`;
  return html`
    ${card([about, sides(sideOf(left, right, shown), sideOf(right, left, shown))])} ${prizesOf(war)}
    ${
      is_announce
        ? nothing
        : topPlayers(
            war.top_dd.map((one) => ({
              avatar: one.avatar,
              name: one.username,
              isOwn: one.current_user,
              score: `+${one.full_damage}`,
            })),
          )
    }
  `;
}
