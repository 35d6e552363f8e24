import { filterFor, type RatingFilter } from "../../models/rating-filter";
import { type FilterChoice, ratingFilter } from "../../templates/ratings/filter";
import { QMItemView } from "../base/item-view";

/** The base of the dialogs that each change one part of a rating's filter. */
export abstract class FilterView extends QMItemView {
  override title = "Ratings";

  protected abstract choices(): readonly FilterChoice[];

  protected get filter(): RatingFilter {
    return filterFor(undefined, this.options.screen_options);
  }

  protected template() {
    return ratingFilter(this.filter, this.choices());
  }
}
