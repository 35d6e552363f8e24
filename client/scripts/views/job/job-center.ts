import { jobCenter } from "../../templates/job/job-center";
import { load } from "../base/data-map";
import type { Tap } from "../base/taps";
import { JobAreaView } from "./job-area";

/** The labour exchange: the professions that people are wanted for. */
export default class JobCenterView extends JobAreaView {
  override readonly data = load({ vacancies: "work.vacancies" });
  override readonly events = { "click js-goto-vacancies": this.openVacancies };

  protected template() {
    return jobCenter(this.loaded.vacancies);
  }

  openVacancies({ element }: Tap) {
    this.lockUI();
    this.app.screens.dialog("job/vacancies", { professionId: element.dataset.professionId ?? "" });
  }
}
