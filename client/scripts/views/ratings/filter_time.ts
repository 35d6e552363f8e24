import { tr } from "../../texts";
import { FilterView } from "./filter-view";

export default class TimeFilterView extends FilterView {
  protected choices() {
    return [0, 1].map((time) => ({
      text: tr(`filter_time_${time}`),
      change: { timeFilter: time },
    }));
  }
}
