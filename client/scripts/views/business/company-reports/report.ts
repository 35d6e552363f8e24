import type { CompanyReport as Report } from "../../../requests/replies/company-reports";
import { companyReport, type Unfolded } from "../../../templates/business/company-reports/report";
import { QMItemView } from "../../base/item-view";
import type { EventMap } from "../../base/taps";

/** What has come of a company's work: who has made how much of what, and what that has brought. */
export default class CompanyReport extends QMItemView<{ readonly report: Report }> {
  override get events(): EventMap {
    return {
      "click js-toggle-foreign": () => this.toggle("foreign"),
      "click js-toggle-users": () => this.toggle("users"),
    };
  }

  #unfolded: Unfolded = { foreign: false, users: false };

  protected template() {
    return companyReport(this.options.report.CompanyReport, this.#unfolded);
  }

  toggle(part: keyof Unfolded) {
    this.#unfolded = { ...this.#unfolded, [part]: !this.#unfolded[part] };
    this.render();
  }
}
