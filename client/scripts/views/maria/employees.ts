import { CompanyEmployeesView } from "../business/company-employees-view";

/** Who works for a company of the city, which the mayor runs. */
export default class MariaEmployeesView extends CompanyEmployeesView {
  protected override get hiresAbroad() {
    return this.loaded.companyWorkersInfo.foreign_employees_is_enabled === true;
  }
}
