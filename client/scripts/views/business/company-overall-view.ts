import { overall } from "../../templates/business/common";
import { companyBones, companyFrame } from "../../templates/business/company-frame";
import type { Content } from "../../templates/parts/content";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { EnergyView } from "../base/energy-view";
import type { EventMap } from "../base/taps";
import { CompanyFrame, type CompanyOptions, companyData, leaveCompany } from "./company-frame";
import { type FundsForms, waysFrom } from "./ways-from-company";

/** The base of a company's first tab: its money, the work of who runs it, and its product. */
export abstract class CompanyOverallView extends EnergyView<CompanyOptions> {
  override title = "";
  override readonly data = load({ ...companyData(this.options), info: "user.info.short" });
  protected readonly frame = new CompanyFrame(this);
  override get events(): EventMap {
    return {
      ...this.frame.events,
      ...waysFrom(this, this.funds),
      "click js-begin-work": this.beginWork,
    };
  }

  protected abstract readonly funds: FundsForms;

  protected template() {
    const { id, loaded, frame } = this;
    const { bots } = this;
    return companyFrame({ ...loaded, ...frame.unfolded, screen: id, bots }, this.content());
  }

  /** The helpers of a corporation's company. */
  protected get bots(): Content {
    return undefined;
  }

  protected content(): Content {
    const { companyInfo } = this.loaded;
    return overall({ companyInfo, energy: this.energyChoice });
  }

  protected get loadedEnergy() {
    return this.loaded.info.user.User.energy;
  }

  protected override skeleton() {
    return companyBones();
  }

  override jsBack() {
    return leaveCompany(this);
  }

  async beginWork() {
    const { companyId } = this.options;
    const energy = this.spends;
    if (energy === 0) return this.showMessage(tr("Not enough energy"));
    this.activeEnergy = energy;
    const how = { shownBy: this.app.shortInfo.view };
    const reply = await this.send("work.beginWork", { companyId, energy }, how);
    if (!reply) return;
    this.app.screens.modal("job/job-done", { data: reply, repeat: () => this.beginWork() });
  }
}
