import { filterFor, type RatingFilter } from "../../models/rating-filter";
import { type FilterChoice, ratingFilter } from "../../templates/ratings/filter";
import { QMItemView } from "../base/item-view";

function tabIn(text = ""): number {
  const [, tab = 0] = /"activeTab":(\d)/.exec(text) ?? [];
  return Number(tab);
}

/** The base of the dialogs that each change one part of a rating's filter. */
export abstract class FilterView extends QMItemView {
  override title = "Ratings";

  protected abstract choices(): readonly FilterChoice[];

  protected get filter(): RatingFilter {
    const { screen_options: text } = this.options;
    return filterFor(tabIn(text), text);
  }

  protected template() {
    return ratingFilter(this.filter, this.choices());
  }
}
