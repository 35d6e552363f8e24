/*
 * Offers the first two periods. The position is the filter value, so the slice must start at 0.
 */
import { times } from "../../models/rating-filter";
import { tr } from "../../texts";
import { FilterView } from "./filter-view";

export default class TimeFilterView extends FilterView {
  protected choices() {
    return times
      .slice(0, 2)
      .map((text, timeFilter) => ({ text: tr(text), change: { timeFilter } }));
  }
}
