import type { WorkDone } from "../../requests/work";
import { jobDone } from "../../templates/job/job-done";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** Tells what the player's work has brought. */
export default class JobDoneView extends QMItemView<{ readonly data: WorkDone }> {
  override get events(): EventMap {
    return { "click js-goto-details": this.openDetails };
  }

  protected template() {
    return jobDone(this.options.data.short_work_report);
  }

  override initialize() {
    super.initialize();
    this.app.shortInfo.receive(this);
  }

  openDetails() {
    const { data, repeat } = this.options;
    this.app.screens.modal("job/job-done-2", {
      data: data.work_report,
      repeat: () => {
        this.close();
        repeat?.();
      },
    });
  }
}
