/*
 * Lists the professions from `work.vacancies` and opens the `job/vacancies` dialog for the one
 * that is tapped. The tapped element carries the profession's id, which is all that the dialog is
 * given.
 */
import { jobCenter } from "../../templates/job/job-center";
import { jobTabs } from "../../templates/job/job-tabs";
import { listBones } from "../../templates/parts/skeleton";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The labour exchange: the professions that people are wanted for. */
export default class JobCenterView extends QMItemView {
  override title = "Job";
  override readonly tabs = jobTabs;
  override readonly data = load({ vacancies: "work.vacancies" });
  override get events(): EventMap {
    return { "click js-goto-vacancies": this.openVacancies };
  }

  protected template() {
    return jobCenter(this.loaded.vacancies);
  }

  protected override skeleton() {
    return listBones(7, { hasText: false });
  }

  openVacancies({ element }: Tap) {
    // Data attributes hold strings, whereas the dialog's option is a number; an element without
    // the attribute would yield NaN.
    this.app.screens.dialog("job/vacancies", {
      professionId: Number(element.dataset.professionId),
    });
  }
}
