import EmployeesView from "../business/employees";

/** Who works for a company of the city, which the mayor runs. */
export default class MariaEmployeesView extends EmployeesView {
  protected override readonly choosesManager = false;

  protected override get hiresAbroad() {
    return this.loaded.companyWorkersInfo.foreign_employees_is_enabled === true;
  }
}
