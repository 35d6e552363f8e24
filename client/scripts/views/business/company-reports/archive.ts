/*
 * Lists a company's kept reports and opens the tapped one in a modal. The list is loaded once by
 * company id, and the report is passed on whole, so opening it needs no further request here.
 */
import { reportsArchive } from "../../../templates/business/company-reports/archive";
import { load } from "../../base/data-map";
import { QMItemView } from "../../base/item-view";
import type { EventMap, Tap } from "../../base/taps";
import type { CompanyOptions } from "../company-frame";

interface Options extends CompanyOptions {
  readonly companyName: string;
}

/** The reports that a company has kept. */
export default class CompanyReports extends QMItemView<Options> {
  override title = "Company reports archive";
  override readonly data = load({
    reports: { pointer: "business.getReports", companyId: this.options.companyId },
  });
  override get events(): EventMap {
    return { "click js-show-report": this.showReport };
  }

  protected template() {
    return reportsArchive(this.loaded.reports.reports, this.options.companyName);
  }

  showReport({ element }: Tap) {
    // The index counts in the loaded array, so the template must number the reports in that same
    // order; an index outside it gives undefined, and nothing opens.
    const report = this.loaded.reports.reports[Number(element.dataset.reportIndex)];
    if (report) this.app.screens.modal("business/company-reports/report", { report });
  }
}
