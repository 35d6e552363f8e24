import { tr } from "../../texts";
import { FilterView } from "./filter-view";

export default class UsersFilterView extends FilterView {
  protected choices() {
    return [0, 1, 2].map((users) => ({
      text: tr(`filter_user_${users}`),
      change: { usersFilter: users },
    }));
  }
}
