import { flightPopup } from "../../templates/airport/popup";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { tellWhy } from "../components/tell-why";

interface Options {
  readonly cityId: number;
  readonly fromCityId: number;
}

/** Asks before a flight, which changes more than the city. */
export default class FlightPopupView extends QMItemView<Options> {
  override readonly data = load({
    price: { pointer: "airport.price", cityId: this.options.cityId },
  });
  override get events(): EventMap {
    return { "click js-fly": this.fly };
  }

  protected template() {
    return flightPopup(this.loaded.price.toCity);
  }

  /** The popup stays until the answer has come, so that nobody pays for a second flight meanwhile. */
  async fly() {
    const { cityId, fromCityId } = this.options;
    const { energy } = this.loaded.price.toCity;
    const how = { doesNotReload: true };
    const { reply, error } = await this.outcomeOf("airport.flyToCity", { cityId }, how);
    this.back();
    if (reply || error.isOutcomeUnknown) this.app.chat.reconnect();
    if (error) return tellWhy(this, error, energy);
    this.app.ga("send", "event", "airport", String(cityId), String(fromCityId));
    this.showSuccess(reply, "Flight went successfully!");
  }
}
