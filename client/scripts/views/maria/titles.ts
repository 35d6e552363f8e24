import { titles, titlesBones } from "../../templates/maria/titles";
import { load } from "../base/data-map";
import { CityHallTab, roleData } from "./city-hall-tab";

/** The records that the city holds among all cities, and those of others. */
export default class TitlesView extends CityHallTab {
  override readonly data = load({ ...roleData, titles: "cityHall.titles" });

  protected template() {
    return titles(this.loaded.titles);
  }

  protected override skeleton() {
    return titlesBones();
  }
}
