/*
 * Shows the player's blueprints as a paged list and opens a popup for the one tapped. The popup
 * gets the blueprint object already held by the list, so a tap needs no request here.
 */
import { lab } from "../templates/lab";
import { to } from "../templates/parts/links";
import type { Tab } from "../templates/parts/tabs";
import { ListView } from "./base/list-view";
import { PagedList } from "./base/paged-list";
import type { EventMap, Tap } from "./base/taps";

/** The blueprints that the player has designed. */
export default class LabView extends ListView {
  override title = "Laboratory";
  override readonly tabs: readonly Tab[] = [
    { text: "My blueprints", to: to("lab") },
    { text: "Logotypes", to: to("blueprints/logotypes/user-list") },
  ];
  override get events(): EventMap {
    return { "click js-list-element": this.onBlueprintClick };
  }
  protected readonly list = new PagedList(this, {
    request: (page) => ({ pointer: "blueprints.list", page }),
    items: ({ list }) => list,
  });

  protected template() {
    return lab(this.list);
  }

  onBlueprintClick({ element }: Tap) {
    const id = Number(element.dataset.id);
    // Pages such as [[a, b], [c]] are searched as [a, b, c]. An id that is no number becomes NaN,
    // which equals nothing, so no popup opens.
    const blueprint = this.list.pages.flat().find((one) => one.id === id);
    if (blueprint) this.app.screens.modal("blueprints/blueprint-popup", { blueprint });
  }
}
