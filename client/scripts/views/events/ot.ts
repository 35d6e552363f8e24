/*
 * Shows the war with its two teams and sends the player's vote for one of them. A tap goes through
 * the inherited `pay` to `#kick`, whose popup offers the same vote again. Unlike the Big Fight, a
 * tap meets no level check here: the gate is handed to the template, which decides what can be
 * tapped.
 */
import { prestigeWar } from "../../templates/events/ot";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { gateTo } from "../components/gate";
import { EventView } from "./event-view";

/** The prestige war: the city chooses between two things, and prestige counts. */
export default class OtView extends EventView {
  override title = "A survey of the titans";
  override readonly data = load({ ot: "events.ot" });
  override get events(): EventMap {
    return { "click btn-score": ({ element }: Tap) => this.clickKick(Number(element.dataset.id)) };
  }

  protected override readonly action = "UserTitanQuest";

  protected override get loadedPrice() {
    return this.loaded.ot.PrestigeWar.prestige_war_kick_cost;
  }

  protected event() {
    const { ot } = this.loaded;
    const { time_to_start: start, time_to_end: end, is_announce } = ot.PrestigeWar;
    return prestigeWar({
      ...ot,
      until: this.timeIn(is_announce ? start : end),
      gate: gateTo(this.app, this.action, ot.currentLevel),
    });
  }

  clickKick(teamId: number) {
    return this.pay(() => this.#kick(teamId));
  }

  async #kick(teamId: number) {
    // Read before sending: `send` waits for a reload, after which the loaded reply may be a
    // refusal without teams.
    const { left_team: left, right_team: right } = this.loaded.ot.PrestigeWar;
    // Any id other than the left team's counts as the right one.
    const { name } = teamId === left.id ? left : right;
    const data = await this.send("events.ot.kick", { teamId }, { shownBy: this.settled });
    if (!data) return undefined;
    const points = Math.floor(data.kick_report.total_user_damage);
    this.app.ga("send", "event", "ot", "prestige", String(data.infos.city_id), points);
    const repeat = () => this.clickKick(teamId);
    this.app.screens.modal("events/ot-popup", { data, name, repeat });
    return data;
  }
}
