import { round } from "../../formats/numbers";
import { capital } from "../../templates/business/capital";
import { corporationHead, corporationTabs } from "../../templates/business/corporation-head";
import { scene } from "../../templates/parts/scene";
import { dispensable, load } from "../base/data-map";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap, Tap } from "../base/taps";
import type { CorporationOptions } from "./corporation-tab-view";
import { cardOf, renewCard } from "./single-card";

interface Balance {
  readonly zd: number;
  readonly zg: number;
}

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

  /** What is known of the money since the office was loaded. */
  #balance: Balance | undefined;
  #showsDividends = false;
  /** The list of corporations below tells how many companies each has. */
  #hasGrown = false;

  override initialize() {
    const { signal } = this;
    this.on("refresh:balance", (change) => this.#addBalance(change), { signal });
    this.on("refresh:company", (id) => this.#refreshCompany(id), { signal });
    this.on("company:created", () => this.#grow(), { signal });
    super.initialize();
  }

  protected override scene() {
    return [scene(), corporationHead(this.loaded?.corporationInfo.currentCorporation)];
  }

  protected template() {
    const { corporationInfo, corporationDividends } = this.loaded;
    return capital({
      corporationInfo,
      corporationDividends,
      balance: this.balance,
      showsDividends: this.#showsDividends,
      list: this.list,
    });
  }

  protected override onDataLoaded() {
    this.#balance = undefined;
    super.onDataLoaded();
  }

  get balance(): Balance {
    const { zd_balance: zd, zg_balance: zg } = this.loaded.corporationInfo.currentCorporation;
    return this.#balance ?? { zd, zg };
  }

  #companies(page: number) {
    const { corporationId } = this.options;
    return { pointer: "business.corporationInfo", corporationId, page, limit: 50 } as const;
  }

  #addBalance({ zd, zg }: Balance) {
    if (!this.isLoaded) return;
    this.#balance = { zd: round(this.balance.zd + zd), zg: round(this.balance.zg + zg) };
    this.render();
  }

  #grow() {
    this.#hasGrown = true;
    this.invalidateCacheAndReload();
  }

  /** Where the server doesn't tell, what the office shows stays. */
  async #refreshCompany(companyId: number) {
    const { corporationId } = this.options;
    const { server } = this.app;
    const [office, company] = await Promise.all([
      server.ask("business.corporationInfo", { corporationId }),
      server.ask("business.companyShortInfo", { companyId }),
    ]);
    if (office.reply) {
      const { zd_balance: zd, zg_balance: zg } = office.reply.currentCorporation;
      this.#balance = { zd, zg };
    }
    if (company.reply) renewCard(this.list, cardOf(company.reply));
    this.render();
  }

  gotoCompany({ element }: Tap) {
    const companyId = Number(element.dataset.companyId);
    this.app.screens.dialog("corporative_companies/common", { companyId });
  }

  dropdownBehaviour() {
    this.#showsDividends = !this.#showsDividends;
    this.render();
  }

  override jsBack(tap?: Tap) {
    if (this.leadsToMenu) return super.jsBack(tap);
    return this.back({ needReload: this.#hasGrown });
  }
}
