/*
 * Lists one profession's vacancies and takes the player into the one tapped. Someone without a job
 * accepts at once; someone employed is asked first, then the vacancy is looked up again, the old
 * job resigned and the new one accepted, in that order. Either path ends on the job screen once
 * the acceptance has succeeded.
 */
import { tradeOf } from "../../templates/job/trade";
import { vacancies } from "../../templates/job/vacancies";
import { scene } from "../../templates/parts/scene";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly professionId: number;
}

/** The vacancies of one profession. */
export default class VacanciesView extends QMItemView<Options> {
  /** The profession's name, once that is known. */
  override title = "Job";
  override readonly data = load({
    info: { pointer: "work.vacancies.forProfession", professionId: this.options.professionId },
  });
  override get events(): EventMap {
    return { "click js-accept-vacancy": this.acceptVacancy };
  }

  protected override scene() {
    // The title doubles as the trade's name, so before loading the scene is looked up under "Job".
    return scene({ trade: tradeOf(this.title) });
  }

  protected template() {
    return vacancies({ info: this.loaded.info });
  }

  protected override onDataLoaded() {
    // Set before the base handles the loaded data, so that it already finds the profession's name;
    // an unlisted profession keeps the former title.
    this.title = this.loaded.info.professionOptions[this.options.professionId] ?? this.title;
    super.onDataLoaded();
  }

  acceptVacancy({ element }: Tap) {
    const vacancyId = Number(element.dataset.vacancyId);
    const { CompanyWorker: worker } = this.loaded.info.userWork;
    // A missing `CompanyWorker` means there is no job to give up, so the question and the
    // resignation are skipped.
    if (!worker) return this.#takeFirstJob(vacancyId);
    this.askFirst(tr("You already have a job. Do you want to change it?"), () =>
      this.#changeJob(worker.id, vacancyId),
    );
  }

  async #takeFirstJob(vacancyId: number) {
    if (!(await this.#accept(vacancyId))) return;
    this.app.vent.trigger("job:hired", {});
    this.#showJob();
  }

  /** Nobody gives up a job for one that somebody else has got meanwhile. */
  async #changeJob(workerId: number, vacancyId: number) {
    const { professionId } = this.options;
    // A fresh list is fetched because the loaded one may be old. If vacancy 12 was tapped and only
    // 10 and 11 remain, the method stops before resigning.
    const now = await this.send("work.vacancies.forProfession", { professionId });
    // The view may have been closed during the request, in which case the player keeps the old
    // job.
    if (!now || this.isDestroyed) return;
    if (!now.vacancies.some(({ CompanyVacancy: { id } }) => id === vacancyId)) {
      this.reload(false);
      return this.showMessage(tr("This vacancy does not exist anymore"), "refused");
    }
    const reply = await this.send("work.current.resign", { workerId });
    if (!reply) return;
    // Announced as soon as the resignation succeeds, whatever becomes of the acceptance after it.
    this.app.vent.trigger("job:fired", { data: reply });
    if (await this.#accept(vacancyId)) this.#showJob();
  }

  #showJob() {
    this.leadOn(() => this.app.screens.main("job"));
  }

  #accept(vacancyId: number) {
    return this.send("work.vacancies.accept", { vacancyId }, { doesNotReload: true });
  }

  protected override sendGAView() {
    super.sendGAView(`${this.id}/${this.options.professionId}`);
  }
}
