/*
 * Heals all health or a single injury, in the same steps: read the price, send the action, then
 * report the price and trigger an event that other parts can hear. With `shownBy: this`, `send`
 * also loads this screen anew, and it returns only after that.
 */
import { hospital } from "../templates/hospital";
import { hospitalTabs } from "../templates/hospital/hospital-tabs";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

/** Restores the player's health and heals injuries, for money. */
export default class HospitalView extends QMItemView {
  override title = "Hospital";
  override readonly tabs = hospitalTabs;
  override readonly className = "hospital-layout";
  override readonly data = load({ service: "hospital.service" });
  override get events(): EventMap {
    return {
      "click js-heal-full-hp": this.healFullHP,
      "click js-heal-trauma": this.healTrauma,
    };
  }

  protected template() {
    return hospital(this.loaded);
  }

  async healFullHP() {
    const { heal_hp_price: price } = this.loaded.service.heal_hp_cost.HealCost;
    const reply = await this.send("hospital.service.healFullHP", {}, { shownBy: this });
    // A refusal gives no reply, and then neither the statistics nor the event may tell of a
    // healing.
    if (!reply) return;
    this.app.ga("send", "event", "clinic", "healing health", price);
    this.app.vent.trigger("hospital:full_healed", { data: reply });
  }

  async healTrauma({ element }: Tap) {
    const traumaId = Number(element.dataset.traumaId);
    // Has to be read before sending, as the load that follows replaces the data. Once injury 9 is
    // healed it is gone from `traumas`, and its price would be undefined.
    const price = this.loaded.service.User.traumas[traumaId]?.healCost;
    const reply = await this.send("hospital.service.healTrauma", { traumaId }, { shownBy: this });
    if (!reply) return;
    this.app.ga("send", "event", "clinic", "healing trauma", price);
    this.app.vent.trigger("hospital:trauma_healed", { data: reply });
  }
}
