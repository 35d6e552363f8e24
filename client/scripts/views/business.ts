/*
 * Shows the player's companies page by page, fifty to a request, with a gate for creating another.
 * The replies also carry `currentLevel`, which `items` saves for the gate. A tap on a company
 * opens its dialog, and the list is invalidated whenever the screen's data is checked again.
 */
import { business } from "../templates/business";
import { businessTabs } from "../templates/business/business-tabs";
import { ListView } from "./base/list-view";
import { PagedList } from "./base/paged-list";
import type { EventMap, Tap } from "./base/taps";
import { gateTo } from "./components/gate";

/** The companies that the player owns. */
export default class BusinessView extends ListView {
  override title = "Business";
  override readonly tabs = businessTabs;
  override get events(): EventMap {
    return { "click js-goto-company": this.gotoCompany };
  }
  protected readonly list = new PagedList(this, {
    request: (page) => ({ pointer: "business.companyList", page, limit: 50 }),
    items: ({ companies, currentLevel }) => {
      // Stored while the items are read; until the first reply the gate is given level 0.
      this.#level = currentLevel;
      return companies;
    },
  });

  #level = 0;

  protected template() {
    return business({ list: this.list, gate: gateTo(this.app, "UserCreateCompany", this.#level) });
  }

  /** Whoever comes back from a company finds it as it is now. */
  override checkDataCacheAndReload(showLoader = true) {
    this.list.invalidate();
    super.checkDataCacheAndReload(showLoader);
  }

  gotoCompany({ element }: Tap) {
    this.app.screens.dialog("business/common", { companyId: Number(element.dataset.companyId) });
  }
}
