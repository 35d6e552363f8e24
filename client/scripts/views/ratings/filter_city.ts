/*
 * Offers each loaded city as a choice, and after them one for all cities, which is filter value 0.
 */
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { FilterView } from "./filter-view";

export default class CityFilterView extends FilterView {
  override readonly data = load({ cities: "cities" });

  protected override onDataLoaded() {
    // Kept on the app, because the rating tabs look up the name of the chosen city there.
    this.app.cities = this.loaded.cities.cities;
    super.onDataLoaded();
  }

  protected choices() {
    const cities = Object.entries(this.loaded.cities.cities).map(([id, text]) => ({
      text,
      change: { cityFilter: Number(id) },
    }));
    return [...cities, { text: tr("filter_city_all"), change: { cityFilter: 0 } }];
  }
}
