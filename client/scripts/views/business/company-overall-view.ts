import { overall } from "../../templates/business/common";
import { companyBones, companyFrame } from "../../templates/business/company-frame";
import type { Content } from "../../templates/parts/content";
import { load } from "../base/data-map";
import type { EnergyToSpend } from "../base/energy-to-spend";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { CompanyFrame, type CompanyOptions, companyData, leaveCompany } from "./company-frame";
import { type FundsForms, waysFrom } from "./ways-from-company";

/** The base of a company's first tab: its money, the work of who runs it, and its product. */
export abstract class CompanyOverallView<Extra extends object = object> extends QMItemView<
  CompanyOptions & Extra
> {
  override title = "";
  override readonly data = load({ ...companyData(this.options), info: "user.info.short" });
  protected readonly frame = new CompanyFrame(this);
  override get events(): EventMap {
    return {
      ...this.frame.events,
      ...waysFrom(this, this.funds),
      "click js-energy-choice": this.energy.changeEnergy,
      "click js-begin-work": this.beginWork,
    };
  }

  protected abstract readonly funds: FundsForms;
  protected abstract readonly energy: EnergyToSpend;

  protected template() {
    const { id, loaded, frame, bots } = this;
    return companyFrame(
      { ...loaded, ...frame.unfolded, screen: id, bots },
      overall({ companyInfo: loaded.companyInfo, energy: this.energy.choice }),
    );
  }

  /** The helpers of a corporation's company. */
  protected get bots(): Content {
    return undefined;
  }

  protected override skeleton() {
    return companyBones();
  }

  override jsBack() {
    return leaveCompany(this);
  }

  async beginWork() {
    const { companyId } = this.options;
    const energy = this.energy.settle();
    if (energy === 0) return;
    const how = { shownBy: this.app.shortInfo.view };
    const reply = await this.send("work.beginWork", { companyId, energy }, how);
    if (!reply) return;
    this.app.screens.modal("job/job-done", { data: reply, repeat: () => this.beginWork() });
  }
}
