/*
 * Lists a company's own and foreign workers and dismisses them one at a time. The loaded reply is
 * the starting point; after a successful dismissal a trimmed copy takes its place, and the
 * template is given whichever of the two is current. Each handler waits for the server before it
 * touches that copy, so a failed request leaves the list as it was.
 */
import { options as build } from "../../options";
import type { WorkersList } from "../../requests/replies/staff";
import { employeesList } from "../../templates/business/employees-list";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly companyId: number;
}

type Staff = WorkersList["currentCompany"];

/** Everybody who works for a company, and the way to dismiss them. */
export default class EmployeesListView extends QMItemView<Options> {
  override title = "List of employees";
  override readonly data = load({
    companyWorkersList: {
      pointer: "business.сompanyWorkersList",
      companyId: this.options.companyId,
    },
  });
  override get events(): EventMap {
    return {
      "click js-delete-worker": this.deleteWorker,
      "click js-delete-foreign-worker": this.deleteForeignWorker,
    };
  }

  /** Who is left of those that the server has told of. */
  #staff: Staff | undefined;

  protected template() {
    const { companyId } = this.options;
    const { companyWorkersList: list } = this.loaded;
    // The spread has to come first, so that the current staff overrides the list that came with
    // the reply.
    return employeesList({ ...list, companyId, currentCompany: this.staff });
  }

  get staff(): Staff {
    return this.#staff ?? this.loaded.companyWorkersList.currentCompany;
  }

  protected override onDataLoaded() {
    // Freshly loaded data outranks the trimmed copy. Without this reset the getter would go on
    // returning the old copy and hide the new list.
    this.#staff = undefined;
    super.onDataLoaded();
  }

  async deleteWorker({ element }: Tap) {
    const workerId = Number(element.dataset.workerId);
    if (await this.send("business.deleteWorker", { workerId }))
      this.#remove("CompanyWorker", workerId);
  }

  async deleteForeignWorker({ element }: Tap) {
    const { companyId } = this.options;
    const worker = {
      companyId,
      workerId: Number(element.dataset.workerId),
      workerTypeId: Number(element.dataset.foreignWorkerTypeId),
    };
    if (!(await this.send("business.deleteForeignWorker", { ...worker, quantity: 1 }))) return;
    // Not awaited, so the worker leaves the list without waiting for the statistics.
    if (build.googleAnalyticsEnabled) void this.#reportSpending(worker);
    this.#remove("UserForeignWorker", worker.workerId);
  }

  #remove(group: keyof Staff, id: number) {
    const { staff } = this;
    // Starts from the getter, so earlier dismissals stay in force, and builds new objects instead
    // of changing the loaded reply. With ids 4, 7 and 9 in the group, removing 7 leaves 4 and 9,
    // while the other group is carried over as it is.
    this.#staff = { ...staff, [group]: staff[group].filter((worker) => worker.id !== id) };
    this.render();
  }

  /** Nobody but the statistics asks for it, so nobody hears of a failure. */
  async #reportSpending(worker: { companyId: number; workerId: number; workerTypeId: number }) {
    const { reply } = await this.app.server.ask("business.ForeignWorkerTotalSallary", worker);
    if (!reply) return;
    const company = `company ${worker.companyId}`;
    this.app.ga("send", "event", "business", "fire_npc", company, Math.trunc(reply.sum_spent));
  }
}
