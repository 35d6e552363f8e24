import { userSearch } from "../../templates/users/search";
import { typedName } from "../base/forms";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap, Tap } from "../base/taps";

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

  /** One or two letters begin too many names: nobody is looked for, and nobody shown. */
  protected override filterByName(tap: Tap) {
    this.name = typedName(tap) ?? "";
    this.list.start();
  }

  switchOnline() {
    this.#onlineOnly = !this.#onlineOnly;
    this.list.start();
  }
}
