/*
 * Shows the player's corporations page by page and opens the capital of the one that is tapped.
 * Each list reply also brings the player's level, which is kept aside for the gate to founding a
 * corporation.
 */
import { businessTabs } from "../../templates/business/business-tabs";
import { corporations } from "../../templates/business/corporations";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap, Tap } from "../base/taps";
import { gateTo } from "../components/gate";

/** The corporations of which the player holds shares. */
export default class CorporationsView extends ListView {
  override title = "Business";
  override readonly tabs = businessTabs;
  override get events(): EventMap {
    return { "click js-goto-corporation": this.gotoCorporation };
  }
  protected readonly list = new PagedList(this, {
    request: (page) => ({ pointer: "business.corporationList", page }),
    items: ({ corporations, currentLevel }) => {
      // This must not run while the view is being built: `#level` is set up after `list`, and
      // writing a private field before that throws.
      this.#level = currentLevel;
      return corporations;
    },
  });

  #level = 0;

  protected template() {
    // The gate is made anew at each drawing, so it follows the latest level.
    const gate = gateTo(this.app, "UserCreateCorporation", this.#level);
    return corporations({ list: this.list, gate });
  }

  gotoCorporation({ element }: Tap) {
    const corporationId = Number(element.dataset.corporationId);
    this.app.screens.dialog("business/capital", { corporationId });
  }
}
