/*
 * Offers foreign workers to a company and hires them one per tap. The offers come from the server
 * once loaded, while a private map counts the hires made in this view; the template receives both
 * together. A hire is counted, shown and reported to the statistics only after the server has
 * accepted it.
 */
import { hiringMigrants } from "../../templates/business/hiring-migrants";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly companyId: number;
}

/** Specialists from abroad whom a company can hire. */
export default class HiringMigrantsView extends QMItemView<Options> {
  override title = "Employees to hire";
  override readonly data = load({
    companyForeignWorkers: {
      pointer: "business.companyForeignWorkers",
      companyId: this.options.companyId,
    },
  });
  override get events(): EventMap {
    return { "click js-hire-worker": this.hireForeignWorker };
  }

  readonly #hired = new Map<number, number>();

  protected template() {
    const { companyForeignWorkers } = this.loaded;
    return hiringMigrants({ ...companyForeignWorkers, hired: this.#hired });
  }

  async hireForeignWorker({ element: { dataset } }: Tap) {
    const workerId = Number(dataset.workerId);
    const { companyId } = this.loaded.companyForeignWorkers;
    const worker = { workerId, companyId, quantity: 1 };
    if (!(await this.send("business.hireForeignWorkers", worker))) return;
    // A worker not hired yet has no entry and counts as 0, so the first hire stores 1 and the
    // second 2. The map itself is changed in place, hence the explicit render afterwards.
    this.#hired.set(workerId, (this.#hired.get(workerId) ?? 0) + 1);
    this.render();
    const company = `company ${companyId}`;
    this.app.ga("send", "event", "business", "hire_npc", company, Number(dataset.workerSalary));
  }
}
