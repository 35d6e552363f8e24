import { business } from "../templates/business";
import { businessTabs } from "../templates/business/business-tabs";
import { ListView } from "./base/list-view";
import { PagedList } from "./base/paged-list";
import type { EventMap, Tap } from "./base/taps";
import { cardOf, renewCard } from "./business/single-card";
import { gateTo } from "./components/gate";

/** The companies that the player owns. */
export default class BusinessView extends ListView {
  override title = "Business";
  override readonly tabs = businessTabs;
  /** Whoever comes back from a company tells which one to show anew. */
  override reloadOnScreensBack = false;
  override get events(): EventMap {
    return { "click js-goto-company": this.gotoCompany };
  }
  protected readonly list = new PagedList(this, {
    request: (page) => ({ pointer: "business.companyList", page, limit: 50 }),
    items: ({ companies, currentLevel }) => {
      this.#level = currentLevel;
      return companies;
    },
  });

  #level = 0;

  override initialize() {
    const { signal } = this;
    this.on("refresh:company", (id) => this.#refresh(id), { signal });
    this.on("company:created", () => this.list.start(), { signal });
    super.initialize();
  }

  protected template() {
    return business({ list: this.list, gate: gateTo(this.app, "UserCreateCompany", this.#level) });
  }

  /** Where the server doesn't tell, what the list shows stays. */
  async #refresh(companyId: number) {
    const { reply } = await this.app.server.ask("business.companyShortInfo", { companyId });
    if (!reply) return;
    renewCard(this.list, cardOf(reply));
    this.render();
  }

  gotoCompany({ element }: Tap) {
    this.app.screens.dialog("business/common", { companyId: Number(element.dataset.companyId) });
  }
}
