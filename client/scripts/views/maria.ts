/*
 * Shows the summary of the player's city as one tab of the city hall, and opens the donation
 * dialog from it.
 */
import { maria, mariaBones } from "../templates/maria";
import { load } from "./base/data-map";
import type { EventMap } from "./base/taps";
import { CityHallTab, roleData } from "./maria/city-hall-tab";

/** What the player's city has, pays and takes. */
export default class CityHallView extends CityHallTab {
  override readonly data = load({ ...roleData, cityHall: "cityHall" });
  override get events(): EventMap {
    return { "click js-donate": this.donate };
  }

  protected template() {
    return maria(this.loaded.cityHall);
  }

  protected override skeleton() {
    return mariaBones();
  }

  /**
   * A reply may lack the cityId; the tap then does nothing, since the dialog would have no city.
   */
  donate() {
    const { cityId } = this.loaded.cityHall;
    if (cityId) this.app.screens.dialog("maria/donate", { cityId });
  }
}
