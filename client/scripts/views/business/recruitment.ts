/*
 * Shows the terms on which one company hires and lets the player edit and save them. Edits gather
 * in a partial object of their own, and the terms getter lays them over the loaded reply, so the
 * template, the switch and the save read the same merged values. While a field is being typed in,
 * its raw text is kept; leaving the field replaces that text with a tidied number. A save that
 * succeeds empties the edits, and one that fails keeps them.
 */
import { sumAtStart, whyNoSum, withPoint } from "../../models/amount";
import { recruitment, type Terms } from "../../templates/business/recruitment";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly companyId: number;
}

/** What a company offers to those who look for a job. */
export default class RecruitmentView extends QMItemView<Options> {
  override title = "Recruitment";
  override readonly data = load({
    companyWorkersInfo: {
      pointer: "business.сompanyWorkersInfo",
      companyId: this.options.companyId,
    },
    foreignSalary: {
      pointer: "business.companyForeignWorkersMaxSalary",
      companyId: this.options.companyId,
    },
  });
  override get events(): EventMap {
    return {
      "input js-salary": (tap) => this.#change({ salary: fieldValue(tap) }),
      "input js-level": (tap) => this.#change({ level: fieldValue(tap) }),
      "change js-salary": this.changeSalary,
      "change js-level": this.changeLevel,
      "click o-switcher-small": this.toggleSwitcher,
      "click js-save-vacancy": this.saveVacancy,
    };
  }

  /** What the player has changed since the terms were saved. */
  #changes: Partial<Terms> = {};

  protected template() {
    return recruitment({
      ...this.terms,
      recommended: this.recommended,
      wasSwitched: this.#changes.isHiring !== undefined,
    });
  }

  /**
   * Later keys win: with a saved salary of 85 and level 3, an edit of the salary to "20.00" gives
   * "20.00" and "3". Without employment the terms are "", "0" and closed.
   */
  get terms(): Terms {
    const { employment } = this.loaded.companyWorkersInfo;
    return {
      salary: employment?.salary.toFixed(2) ?? "",
      level: String(employment?.level ?? 0),
      isHiring: employment?.is_hiring ?? false,
      ...this.#changes,
    };
  }

  /** The least that is allowed, or what others pay abroad where that is more. */
  get recommended(): string {
    const { companyWorkersInfo, foreignSalary } = this.loaded;
    const { min_salary: least = "0" } = companyWorkersInfo;
    const abroad = foreignSalary.salary || "0";
    // Compared as numbers, since as texts "90" would beat "100". With 50 and 80 the result is
    // "80", with 90 and 80 it is "90".
    return Number(least) > Number(abroad) ? least : abroad;
  }

  #change(changes: Partial<Terms>) {
    this.#changes = { ...this.#changes, ...changes };
    this.render();
  }

  changeSalary(tap: Tap) {
    const salary = sumAtStart(fieldValue(tap));
    // Text without a readable sum becomes "0.00", while a readable one is raised to at least 1, so
    // 0.5 turns into "1.00".
    this.#change({ salary: Number.isNaN(salary) ? "0.00" : Math.max(1, salary).toFixed(2) });
  }

  changeLevel(tap: Tap) {
    // The fallback catches both NaN and 0; fractions pass, so "2.5" stays "2.5".
    this.#change({ level: String(Math.max(1, Number.parseFloat(fieldValue(tap)) || 1)) });
  }

  toggleSwitcher() {
    this.#change({ isHiring: !this.terms.isHiring });
  }

  async saveVacancy() {
    const { companyId } = this.options;
    const { salary, level, isHiring } = this.terms;
    if (!salary || !level) return this.showMessage(tr("All fields are required"));
    const problem = whyNoSum(salary);
    if (problem) return this.showMessage(tr(problem));
    const vacancy = { companyId, salary: withPoint(salary), level, is_hiring: isHiring };
    if (!(await this.send("business.saveVacancy", vacancy, { shownBy: this }))) return;
    // Reached after a success, so a refused save leaves the edits in place for another try.
    this.#changes = {};
    this.render();
    if (isHiring) this.app.ga("send", "event", "business", "hire", salary);
  }
}
