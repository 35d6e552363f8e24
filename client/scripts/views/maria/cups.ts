import { cups, cupsBones } from "../../templates/maria/cups";
import { load } from "../base/data-map";
import { CityHallTab, roleData } from "./city-hall-tab";

/** What the city has won for what its citizens do, and how far it is from the next cups. */
export default class CupsView extends CityHallTab {
  override readonly hasChat = false;
  override readonly data = load({
    ...roleData,
    cups: "cityHall.cups",
    cupsTypes: "cityHall.cupsTypes",
    cityStatistics: "cityHall.cityStatistics",
  });

  protected template() {
    return cups(this.loaded);
  }

  protected override skeleton() {
    return cupsBones();
  }
}
