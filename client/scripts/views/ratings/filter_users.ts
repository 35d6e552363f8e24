/*
 * Offers three groups of players; the position is the filter value, so the order must stay.
 */
import { tr } from "../../texts";
import { FilterView } from "./filter-view";

export default class UsersFilterView extends FilterView {
  protected choices() {
    return ["filter_user_0", "filter_user_1", "filter_user_2"].map((text, usersFilter) => ({
      text: tr(text),
      change: { usersFilter },
    }));
  }
}
