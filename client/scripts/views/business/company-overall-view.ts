/*
 * Gives a company's first tab its content and its taps: moving funds, choosing how much energy to
 * spend, and working. A subclass supplies `funds` and `energy`; the same `energy` object feeds the
 * template and is settled when work begins, so what is shown and what is sent have one source.
 */
import { overall } from "../../templates/business/common";
import type { Company } from "../../templates/business/company-frame";
import type { Content } from "../../templates/parts/content";
import { load } from "../base/data-map";
import type { EnergyToSpend } from "../base/energy-to-spend";
import type { EventMap } from "../base/taps";
import { tellWhy } from "../components/tell-why";
import { companyData } from "./company-frame";
import { CompanyTabView } from "./company-tab-view";
import { type FundsForms, waysFrom } from "./ways-from-company";

/** The base of a company's first tab: its money, the work of who runs it, and its product. */
export abstract class CompanyOverallView<Extra extends object = object> extends CompanyTabView<
  Company,
  Extra
> {
  override readonly data = load({ ...companyData(this.options), info: "user.info.short" });
  override get events(): EventMap {
    return {
      ...waysFrom(this, this.funds),
      "click js-energy-choice": this.energy.changeEnergy,
      "click js-begin-work": this.beginWork,
    };
  }

  /**
   * A subclass's fields are filled after those of this class, so no initializer here may read
   * `funds` or `energy`; the getters and methods read them later.
   */
  protected abstract readonly funds: FundsForms;
  protected abstract readonly energy: EnergyToSpend;

  /** The helpers of a corporation's company. */
  protected get bots(): Content {
    return undefined;
  }

  protected content() {
    const { bots, energy } = this;
    return overall({ companyInfo: this.loaded.companyInfo, bots, energy: energy.choice });
  }

  async beginWork() {
    const { companyId } = this.options;
    const energy = this.energy.settle();
    // With no energy to spend, the attempt ends before any request.
    if (energy === 0) return;
    const how = { shownBy: this.app.shortInfo.view };
    const { reply, error } = await this.outcomeOf("work.beginWork", { companyId, energy }, how);
    if (error) return tellWhy(this, error, energy);
    // Repeating runs the whole method again, so the energy is settled anew instead of being taken
    // from the finished job.
    this.app.screens.modal("job/job-done", { data: reply, repeat: () => this.beginWork() });
  }
}
