import type { Tap } from "../base/taps";
import { CompanyEmployeesView } from "../business/company-employees-view";

/** Who works for a corporation's company. */
export default class Employees extends CompanyEmployeesView {
  protected override readonly growth = "business.corporative_company.upLevel";

  override gotoChangeManager({ element }: Tap) {
    const { companyId } = this.options;
    const managerId = element.dataset.managerId ?? "";
    this.app.screens.dialog("corporative_companies/change-manager", { companyId, managerId });
  }
}
