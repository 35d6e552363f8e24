import type { Reply } from "../../requests/contract";
import type { Licence } from "../../requests/work";
import type { CallOutcome } from "../../server/call";
import { jobTabs } from "../../templates/job/job-tabs";
import { office } from "../../templates/job/office";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The player's licences to treat and to train others. */
export default class OfficeView extends QMItemView {
  override title = "Job";
  override readonly tabs = jobTabs;
  override readonly data = load({ licensesInfo: "work.licenses.info" });
  override get events(): EventMap {
    return {
      "click js-accept-patients": this.toggleAcceptPatients,
      "click js-accept-trainees": this.toggleAcceptTrainees,
      "click js-goto-license-settings": this.gotoLicenseSettings,
      "click js-renew-medical": this.renewMedical,
      "click js-renew-sport": this.renewSport,
    };
  }

  /** Whether others may come, as the server has told or the player has switched since. */
  #accepts = { patients: false, trainees: false };

  protected template() {
    return office({ ...this.loaded.licensesInfo, accepts: this.#accepts });
  }

  protected override onDataLoaded() {
    const { doctor, coach } = this.loaded.licensesInfo;
    this.#accepts = { patients: doctor.is_active, trainees: coach.active };
    super.onDataLoaded();
  }

  toggleAcceptPatients() {
    return this.#toggle("patients", (accepts) => {
      const request = accepts ? "work.doctorLicense.start" : "work.doctorLicense.stop";
      return this.outcomeOf(request, {}, { doesNotReload: true });
    });
  }

  toggleAcceptTrainees({ element }: Tap) {
    const licenseId = Number(element.dataset.licenseId);
    return this.#toggle("trainees", (accepts) => {
      const request = accepts ? "work.trainerLicense.start" : "work.trainerLicense.stop";
      return this.outcomeOf(request, { licenseId }, { doesNotReload: true });
    });
  }

  /** The switch turns at once, and back when the server says no. */
  async #toggle(
    who: "patients" | "trainees",
    tell: (accepts: boolean) => Promise<CallOutcome<Reply>>,
  ) {
    const accepts = !this.#accepts[who];
    this.#accepts[who] = accepts;
    const { error } = await tell(accepts);
    if (!error) return;
    this.#accepts[who] = !accepts;
    this.render();
  }

  gotoLicenseSettings({ element }: Tap) {
    const licenseId = Number(element.dataset.licenseId);
    this.app.screens.dialog("job/license-settings", { licenseId });
  }

  renewMedical() {
    this.#renew("work.doctorLicense.renew", this.loaded.licensesInfo.doctor);
  }

  renewSport() {
    this.#renew("work.trainerLicense.renew", this.loaded.licensesInfo.coach);
  }

  #renew(
    request: "work.doctorLicense.renew" | "work.trainerLicense.renew",
    { renew_cost: cost, renew_currency: currency }: Licence,
  ) {
    const renew = async () => {
      const reply = await this.send(request, {});
      if (!reply) return;
      this.showSuccess(reply, "Licence is prolonged");
    };
    this.askFirst(`${tr("License renewal price")} ${cost} ${currency}`, renew);
  }
}
