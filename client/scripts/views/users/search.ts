import { userSearch } from "../../templates/users/search";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap } from "../base/taps";

/** Finds players by how their names begin. */
export default class UserSearchView extends ListView {
  override title = "Users Search";
  /** A look at one player must not cost the place among the others. */
  override reloadOnScreensBack = false;
  override get events(): EventMap {
    return {
      "change js-name": this.filterByName,
      "click js-online-switch": this.switchOnline,
    };
  }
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
