/*
 * Offers each loaded company type as a choice, and after them one for all types, which is filter
 * value 0.
 */
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { FilterView } from "./filter-view";

export default class ProductionFilterView extends FilterView {
  override readonly data = load({ companyTypes: "business.getCompanyTypeList" });

  protected override onDataLoaded() {
    // Kept on the app, because the companies tab reads the name of the chosen type from there.
    this.app.companyTypes = this.loaded.companyTypes.companyTypes;
    super.onDataLoaded();
  }

  protected choices() {
    const types = Object.entries(this.loaded.companyTypes.companyTypes).map(([id, text]) => ({
      text,
      change: { productionFilter: Number(id) },
    }));
    return [...types, { text: tr("filter_production_all"), change: { productionFilter: 0 } }];
  }
}
