/*
 * Shows the staff of one company and lets the player buy more workplaces or go on to the choice of
 * a manager. It loads the staff info beside the data shared by the company tabs and hands both to
 * the template. A few protected members decide which request buys workplaces, whether a manager
 * can be chosen and whether hiring abroad is offered, so a subclass can vary these without
 * touching the handlers.
 */
import type { Pointer } from "../../requests";
import { employees } from "../../templates/business/employees";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { companyData } from "./company-frame";
import { CompanyTabView } from "./company-tab-view";

/** Who works for the player's own company. */
export default class EmployeesView extends CompanyTabView {
  override readonly data = load({
    ...companyData(this.options),
    companyWorkersInfo: {
      pointer: "business.сompanyWorkersInfo",
      companyId: this.options.companyId,
    },
  });
  override get events(): EventMap {
    return {
      // Here a tap on the open list folds it, too.
      "click js-effects": () => this.frame.showEffects(),
      "click js-goto-change-manager": this.gotoChangeManager,
      "click js-up-level": this.upLevel,
    };
  }

  /** Buys more workplaces. */
  protected readonly growth: Extract<Pointer, `business.${string}upLevel`> = "business.upLevel";
  /** False: nobody can choose who runs the company. */
  protected readonly choosesManager: boolean = true;

  protected get hiresAbroad(): boolean {
    return true;
  }

  protected content() {
    const { companyWorkersInfo, companyInfo } = this.loaded;
    // An undefined managerId stands for a company whose manager can't be chosen, which is how the
    // flag reaches the template.
    return employees({
      companyId: this.options.companyId,
      workers: companyWorkersInfo,
      managerId: this.choosesManager ? companyInfo.company.manager_id : undefined,
      hiresAbroad: this.hiresAbroad,
    });
  }

  gotoChangeManager({ element }: Tap) {
    const { companyId } = this.options;
    const managerId = Number(element.dataset.managerId);
    this.app.screens.tab("business/change-manager", { companyId, managerId });
  }

  upLevel() {
    const { companyId } = this.options;
    // The request sits in the callback, so nothing is sent unless the player agrees. The pointer
    // is read from the field only then, which lets a subclass's value apply.
    this.askFirst(tr("Do you want to upgrade the workers limit?"), async () => {
      const reply = await this.send(this.growth, { companyId }, { shownBy: this });
      if (reply) this.showSuccess(reply, "Settings saved");
    });
  }
}
