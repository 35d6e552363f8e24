import { isEmployed } from "../requests/work";
import { job, jobBones } from "../templates/job";
import { jobTabs } from "../templates/job/job-tabs";
import { tradeOf } from "../templates/job/trade";
import { scene } from "../templates/parts/scene";
import { tr } from "../texts";
import { load } from "./base/data-map";
import { EnergyView } from "./base/energy-view";
import type { EventMap, Tap } from "./base/taps";

/** The player's job: work for money and experience, or leave it. */
export default class JobView extends EnergyView {
  override title = "Job";
  override readonly tabs = jobTabs;
  override readonly data = load({ currentWork: "work.current", info: "user.info.profession" });
  override get events(): EventMap {
    return {
      "click js-resign": this.resignFromJob,
      "click js-work": this.work,
    };
  }

  /** Set by whoever teaches the player, in place of the player's energy. */
  maxEnergyLimit: number | undefined;

  protected template() {
    return job({ ...this.loaded, ...this.energyChoice });
  }

  protected override scene() {
    const type = this.isLoaded && this.loaded.currentWork.company_type;
    return scene({ trade: type ? tradeOf(type) : undefined });
  }

  protected override skeleton() {
    return jobBones();
  }

  protected get loadedEnergy() {
    return this.loaded.info.user.User.energy;
  }

  override get energy() {
    return this.maxEnergyLimit ?? super.energy;
  }

  setMaxEnergyLimit(limit?: number) {
    if (limit === this.maxEnergyLimit) return;
    this.maxEnergyLimit = limit;
    this.setMaxButton();
  }

  async work() {
    const { currentWork } = this.loaded;
    if (!isEmployed(currentWork)) return;
    const energy = this.spends;
    if (energy === 0) return this.showMessage(tr("Not enough energy"));
    this.activeEnergy = energy;

    const { company_id: companyId } = currentWork;
    const how = { shownBy: this.app.shortInfo.view };
    const { reply, error } = await this.outcomeOf("work.work", { companyId, energy }, how);
    if (error) {
      if (!error.isConnectionError) this.app.vent.trigger("job:worked:error");
      this.showFailure(error);
    }
    if (!reply) return;
    this.app.ga(
      "send",
      "event",
      `work-${currentWork.profession_type_id}`,
      `company ${reply.short_work_report.company_id}`,
      String(energy),
      Math.trunc(reply.work_report.salary),
    );
    this.app.vent.trigger("job:worked", { data: reply });
    this.app.screens.modal("job/job-done", { data: reply, repeat: () => this.work() });
  }

  resignFromJob({ element }: Tap) {
    const workerId = element.dataset.workerId ?? "";
    this.askFirst(tr("Are you sure you want to quit your job?"), () => this.#resign(workerId));
  }

  async #resign(workerId: string) {
    const how = { shownBy: this };
    const reply = await this.send("work.current.resign", { workerId }, how);
    if (reply) this.app.vent.trigger("job:fired", { data: reply });
  }
}
