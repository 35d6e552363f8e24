/*
 * Shares one paged list of logotypes between subclasses, which supply the request's `pointer` and
 * may turn on `showsCodes`. Each page is requested for the group in the options, passed through
 * `knownGroup`.
 */
import { knownGroup } from "../../../models/blueprints/logotype-groups";
import type { ScreenId } from "../../../screens";
import { logotypeList } from "../../../templates/blueprints/logotypes/logotype-list";
import { to } from "../../../templates/parts/links";
import type { Tab } from "../../../templates/parts/tabs";
import { ListView } from "../../base/list-view";
import { PagedList } from "../../base/paged-list";

/** The base of the laboratory's two lists of logotypes. */
export abstract class LogotypeListView extends ListView<{ readonly group?: string }> {
  override title = "Laboratory";
  override readonly tabs: readonly Tab[] = [
    { text: "My blueprints", to: to("lab") },
    { text: "Logotypes", to: to(this.id as ScreenId) },
  ];
  protected abstract readonly pointer:
    | "blueprints.logo.user_list"
    | "blueprints.logo.moderation_list";
  protected readonly showsCodes: boolean = false;
  /**
   * `pointer` is set by the subclass after this field is, so it is read inside the function, at
   * request time.
   */
  protected readonly list = new PagedList(this, {
    request: (page) => ({ pointer: this.pointer, group: knownGroup(this.options.group), page }),
    items: ({ list }) => list,
  });

  protected template() {
    return logotypeList({ id: this.id, list: this.list, showsCodes: this.showsCodes });
  }
}
