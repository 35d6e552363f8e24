import type { WorkReport } from "../../requests/work";
import { jobReport } from "../../templates/job/job-done-2";
import { QMItemView } from "../base/item-view";

/** Tells how the player's salary came about. */
export default class JobReportView extends QMItemView<{ readonly data: WorkReport }> {
  protected template() {
    return jobReport(this.options.data);
  }
}
