/*
 * Lists the flights behind a gate that depends on the current level, and passes a tapped flight on
 * to a popup that asks before flying.
 */
import { airport } from "../templates/airport";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";
import { gateTo } from "./components/gate";

/** Flights from the player's city to the others. */
export default class AirportView extends QMItemView {
  override title = "Airport";
  override readonly data = load({ flights: "airport.flights" });
  override get events(): EventMap {
    return { "click js-select-flight": this.selectFlight };
  }

  protected template() {
    const { flights } = this.loaded;
    return airport({ ...flights, gate: gateTo(this.app, "UserAllowedFly", flights.currentLevel) });
  }

  selectFlight({ element }: Tap) {
    // Data attributes hold text, so the city's id is turned into the number that the popup's
    // options ask for.
    this.app.screens.modal("airport/popup", {
      cityId: Number(element.dataset.cityId),
      fromCityId: this.loaded.flights.city_id,
    });
  }
}
