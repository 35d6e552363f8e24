/*
 * Reuses the staff screen of an ordinary company, with the corporation's request for growth and
 * its own dialog for choosing a manager.
 */
import type { Tap } from "../base/taps";
import EmployeesView from "../business/employees";

/** Who works for a corporation's company. */
export default class Employees extends EmployeesView {
  protected override readonly growth = "business.corporative_company.upLevel";

  override gotoChangeManager({ element }: Tap) {
    const { companyId } = this.options;
    // Data attributes are strings, while the dialog is given a number.
    const managerId = Number(element.dataset.managerId);
    this.app.screens.dialog("corporative_companies/change-manager", { companyId, managerId });
  }
}
