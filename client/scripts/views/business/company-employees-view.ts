/*
 * Shows who works for a company and sells it more workplaces. The data of the company's frame is
 * loaded together with the list of workers, and both go into one template. Subclasses adapt it by
 * changing the pointer of the upgrade, the hiring abroad, or the handler that leads to the choice
 * of a manager.
 */
import type { Pointer } from "../../requests";
import { employees } from "../../templates/business/employees";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { companyData } from "./company-frame";
import { CompanyTabView } from "./company-tab-view";

/** The base of the tab that tells who works for a company. */
export abstract class CompanyEmployeesView extends CompanyTabView {
  /**
   * The pointer of the workers begins, after its dot, with a Cyrillic letter that looks like a
   * Latin c; copy it, since a retyped one would not match.
   */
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
      "click js-goto-change-manager": (tap) => this.gotoChangeManager?.(tap),
      "click js-up-level": this.upLevel,
    };
  }

  /** Buys more workplaces. */
  protected readonly growth: Extract<Pointer, `business.${string}upLevel`> = "business.upLevel";
  /** Missing where nobody can choose who runs the company. */
  protected gotoChangeManager?(tap: Tap): unknown;

  protected get hiresAbroad(): boolean {
    return true;
  }

  protected content() {
    const { companyWorkersInfo, companyInfo } = this.loaded;
    // Without a handler for changing the manager, managerId is undefined even if the company has
    // one.
    return employees({
      companyId: this.options.companyId,
      workers: companyWorkersInfo,
      managerId: this.gotoChangeManager && companyInfo.company.manager_id,
      hiresAbroad: this.hiresAbroad,
    });
  }

  upLevel() {
    const { companyId } = this.options;
    this.askFirst(tr("Do you want to upgrade the workers limit?"), async () => {
      const how = { shownBy: this };
      const reply = await this.send(this.growth, { companyId }, how);
      if (!reply) return;
      this.showSuccess(reply, "Settings saved");
    });
  }
}
