/*
 * Shows the player's job and turns taps into working or resigning. The loaded `work.current` data
 * feeds the scene, the template and `work`, while one shared energy chooser supplies both the
 * choice that is drawn and the amount that is sent. A shift runs from the tap through `work` to a
 * request, then out as an app event and a result dialog that can start `work` again. Resigning
 * passes through a question before its request is sent.
 */
import { isEmployed } from "../requests/work";
import { job, jobBones } from "../templates/job";
import { jobTabs } from "../templates/job/job-tabs";
import { tradeOf } from "../templates/job/trade";
import { scene } from "../templates/parts/scene";
import { tr } from "../texts";
import { load } from "./base/data-map";
import { EnergyToSpend } from "./base/energy-to-spend";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

interface Options {
  /** The energy that is chosen at first. */
  readonly activeEnergy?: number;
}

/** The player's job: work for money and experience, or leave it. */
export default class JobView extends QMItemView<Options> {
  override title = "Job";
  override readonly tabs = jobTabs;
  override readonly data = load({ currentWork: "work.current", info: "user.info.profession" });
  /**
   * A getter, since a field written here would read `#energy` before its own initialiser further
   * down has run.
   */
  override get events(): EventMap {
    return {
      "click js-energy-choice": this.#energy.changeEnergy,
      "click js-resign": this.resignFromJob,
      "click js-work": this.work,
    };
  }

  readonly #energy = new EnergyToSpend(this, { activeEnergy: this.options.activeEnergy });

  protected template() {
    return job({ ...this.loaded, ...this.#energy.choice });
  }

  protected override scene() {
    // `loaded` is read only once `isLoaded` holds; until then, or without a company type, the
    // scene is drawn with no trade.
    const type = this.isLoaded && this.loaded.currentWork.company_type;
    return scene({ trade: type ? tradeOf(type) : undefined });
  }

  protected override skeleton() {
    return jobBones();
  }

  /** For whoever teaches the player to work. */
  setMaxEnergyLimit(limit?: number) {
    this.#energy.setMaxEnergyLimit(limit);
  }

  async work() {
    const { currentWork } = this.loaded;
    if (!isEmployed(currentWork)) return;
    // An energy of 0 ends the attempt here, so no request goes out for it.
    const energy = this.#energy.settle();
    if (energy === 0) return;

    const { company_id: companyId } = currentWork;
    const how = { shownBy: this.app.shortInfo.view };
    const { reply, error } = await this.outcomeOf("work.work", { companyId, energy }, how);
    if (error) {
      // A connection error is shown to the player like the others, but listeners are not told that
      // the work failed.
      if (!error.isConnectionError) this.app.vent.trigger("job:worked:error");
      return this.showFailure(error);
    }
    // The value sent to analytics is whole: a salary of 12.75 is reported as 12.
    this.app.ga(
      "send",
      "event",
      `work-${currentWork.profession_type_id}`,
      `company ${reply.short_work_report.company_id}`,
      String(energy),
      Math.trunc(reply.work_report.salary),
    );
    this.app.vent.trigger("job:worked", { data: reply });
    // Repeating enters `work` from the top, so employment and energy are checked anew for each
    // shift.
    this.app.screens.modal("job/job-done", { data: reply, repeat: () => this.work() });
  }

  resignFromJob({ element }: Tap) {
    const workerId = Number(element.dataset.workerId);
    this.askFirst(tr("Are you sure you want to quit your job?"), () => this.#resign(workerId));
  }

  async #resign(workerId: number) {
    const reply = await this.send("work.current.resign", { workerId }, { shownBy: this });
    if (reply) this.app.vent.trigger("job:fired", { data: reply });
  }
}
