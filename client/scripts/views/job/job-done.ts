/*
 * Shows the short report of finished work and opens the full report in a second dialog. Both come
 * from the same `data` option.
 */
import type { WorkDone } from "../../requests/work";
import { jobDone } from "../../templates/job/job-done";
import type { EventMap } from "../base/taps";
import { RewardView } from "../common/reward-view";

/** Tells what the player's work has brought. */
export default class JobDoneView extends RewardView<{ readonly data: WorkDone }> {
  override get events(): EventMap {
    return { "click js-goto-details": this.openDetails };
  }

  protected template() {
    return jobDone(this.options.data.short_work_report);
  }

  openDetails() {
    const { data, repeat } = this.options;
    this.app.screens.modal("job/job-done-2", {
      data: data.work_report,
      // A repeat from the details closes this dialog first, then runs the caller's `repeat` if one
      // was given.
      repeat: () => {
        this.close();
        repeat?.();
      },
    });
  }
}
