/*
 * Shows a corporation's head, its dividends and a paged list of its companies. `#companies` builds
 * the request both for the screen's own data and for the list, so the two ask alike for page 1.
 * The head is drawn from `loaded`, the companies come through `list`, and the dividends unfold by
 * a flag kept in the view.
 */
import { capital } from "../../templates/business/capital";
import { corporationHead, corporationTabs } from "../../templates/business/corporation-head";
import { scene } from "../../templates/parts/scene";
import { dispensable, load } from "../base/data-map";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap, Tap } from "../base/taps";
import type { CorporationOptions } from "./corporation-tab-view";

/** A corporation's office: its money, what it has paid to its shareholders, and its companies. */
export default class CorporationCompaniesView extends ListView<CorporationOptions> {
  override title = "";
  override readonly tabs = corporationTabs(this.options.corporationId);
  override readonly data = load({
    corporationInfo: this.#companies(1),
    corporationDividends: dispensable({
      pointer: "business.corporationDividends",
      corporationId: this.options.corporationId,
      limit: 3,
    }),
  });
  override get events(): EventMap {
    return {
      "click dropdown__title": this.dropdownBehaviour,
      "click js-goto-company": this.gotoCompany,
    };
  }
  protected readonly list = new PagedList(this, {
    request: (page) => this.#companies(page),
    items: ({ companies }) => companies,
  });

  #showsDividends = false;

  protected override scene() {
    // Optional access on `loaded`, because the scene may be drawn before the data is there.
    return [scene(), corporationHead(this.loaded?.corporationInfo.currentCorporation)];
  }

  protected template() {
    return capital({ ...this.loaded, showsDividends: this.#showsDividends, list: this.list });
  }

  /**
   * A method rather than a function held in a field, so `data` can call it while the fields are
   * still being set. `as const` keeps the pointer a literal type.
   */
  #companies(page: number) {
    const { corporationId } = this.options;
    return { pointer: "business.corporationInfo", corporationId, page, limit: 50 } as const;
  }

  /** Whoever comes back from a company finds it as it is now. */
  override checkDataCacheAndReload(showLoader = true) {
    this.list.invalidate();
    super.checkDataCacheAndReload(showLoader);
  }

  gotoCompany({ element }: Tap) {
    const companyId = Number(element.dataset.companyId);
    this.app.screens.dialog("corporative_companies/common", { companyId });
  }

  dropdownBehaviour() {
    this.#showsDividends = !this.#showsDividends;
    this.render();
  }
}
