/*
 * Ranks companies by period, city and production type, which the player changes through three
 * filter dialogs. A tap on a row opens that company, and the list of own companies decides between
 * the owner's screen and the general overview.
 */
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { RatingView } from "./rating-view";

/** The rating that knows the player's own companies. */
const ownCompanies = 9;

export default class CompaniesRatingView extends RatingView {
  protected readonly tab = 1;
  override readonly data = load({
    ratings: {
      pointer: "ratings.companies",
      timeFilter: () => this.filter.timeFilter,
      cityFilter: () => this.filter.cityFilter,
      productionType: () => this.filter.productionFilter,
    },
  });

  protected entries() {
    const { productionFilter: id } = this.filter;
    // Above 0 it is the id of a type, blank while its name is not known to the app; 0 reads as all
    // types.
    const text = id > 0 ? (this.app.companyTypes[id] ?? "") : tr("filter_production_all");
    return [
      this.timeEntry,
      { dialog: "ratings/filter_productionType", text } as const,
      this.cityEntry,
    ];
  }

  protected override openOverview({ companyId }: DOMStringMap) {
    if (!companyId) return;
    this.lockUI();
    const id = Number(companyId);
    const isOwn = this.isOwn(ownCompanies, "company_id", id);
    this.app.screens.dialog(isOwn ? "business/common" : "business/company-overview", {
      companyId: id,
    });
  }
}
