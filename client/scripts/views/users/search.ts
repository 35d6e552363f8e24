import { userSearch } from "../../templates/users/search";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";

/** Finds players by how their names begin. */
export default class UserSearchView extends ListView {
  override readonly title = "Users Search";
  /** A look at one player must not cost the place among the others. */
  override readonly reloadOnScreensBack = false;
  override readonly events = {
    "change js-name": this.filterByName,
    "click js-online-switch": this.switchOnline,
  };
  protected readonly list = new PagedList(this, {
    request: (page) =>
      this.name
        ? { pointer: "user.search", page, name: this.name, onlineOnly: this.#onlineOnly }
        : undefined,
    items: ({ users = [] }) => users,
  });

  #onlineOnly = false;

  protected template() {
    return userSearch({ list: this.list, onlineOnly: this.#onlineOnly });
  }

  switchOnline() {
    this.#onlineOnly = !this.#onlineOnly;
    this.list.start();
  }
}
