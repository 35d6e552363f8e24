/*
 * Shows one fight and turns a tap on a kick button into a request. The tap passes a level check
 * here, then the inherited `pay`, which may ask about a new currency before it runs `#kick`. The
 * popup that follows repeats through `clickKick`, so a further kick is checked and priced anew.
 */
import { replace } from "../../formats/strings";
import { bigFight } from "../../templates/events/bb";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { EventView } from "./event-view";

/** The Big Fight: two cities, and everybody kicks for their own. */
export default class BBView extends EventView {
  override title = "Big Fight";
  override readonly data = load({ bb: "events.bb" });
  override get events(): EventMap {
    return { "click js-kick": ({ element }: Tap) => this.clickKick(Number(element.dataset.id)) };
  }

  protected override readonly action = "UserBigFight";

  protected override get loadedPrice() {
    return this.loaded.bb.price;
  }

  /**
   * Counts towards the start while the fight is merely announced, otherwise towards its end:
   * loaded at second 1000 with 90 seconds to go, `until` is 1090.
   */
  protected event() {
    const { bb } = this.loaded;
    const { time_to_start: start, time_to_end: end, is_announce } = bb.bigFight.BigFight;
    return bigFight({ ...bb, until: this.timeIn(is_announce ? start : end) });
  }

  clickKick(bbId: number) {
    const { levelAccessConfig } = this.app;
    // A refused event skips the level check, as its reply need not hold a level; `pay` then shows
    // the refusal.
    if (this.refusal || levelAccessConfig.isAvailable(this.loaded.bb.currentLevel, this.action))
      return this.pay(() => this.#kick(bbId));
    const from = levelAccessConfig.availableFrom(this.action);
    return this.showMessage(
      replace({ "{level}": from }, tr("You can participate from level {level}")),
    );
  }

  async #kick(bbId: number) {
    // The event may close with this kick.
    const { bigFight, bigFightMember } = this.loaded.bb;
    const data = await this.send("events.bb.kick", { bbId }, { shownBy: this.settled });
    if (!data) return undefined;
    const city = String(bigFightMember.BigFightMember.city_id);
    const damage = Math.floor(data.kick_report.full_damage);
    this.app.ga("send", "event", "bb", bigFight.BigFight.type, city, damage);
    this.app.screens.modal("events/bb-popup", { data, repeat: () => this.clickKick(bbId) });
    return data;
  }
}
