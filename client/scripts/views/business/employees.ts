import type { Tap } from "../base/taps";
import { CompanyEmployeesView } from "./company-employees-view";

/** Who works for the player's own company. */
export default class EmployeesView extends CompanyEmployeesView {
  override gotoChangeManager({ element }: Tap) {
    const { companyId } = this.options;
    const managerId = element.dataset.managerId ?? "";
    this.app.screens.tab("business/change-manager", { companyId, managerId });
  }
}
