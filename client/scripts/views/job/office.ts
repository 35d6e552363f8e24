import type { Licence } from "../../requests/work";
import { wordsOf } from "../../server/call";
import { office } from "../../templates/job/office";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { Tap } from "../base/taps";
import { JobAreaView } from "./job-area";

/** The player's licences to treat and to train others. */
export default class OfficeView extends JobAreaView {
  override readonly data = load({ licensesInfo: "work.licenses.info" });
  override readonly events = {
    "click js-accept-patients": this.toggleAcceptPatients,
    "click js-accept-trainees": this.toggleAcceptTrainees,
    "click js-goto-license-settings": this.gotoLicenseSettings,
    "click js-renew-medical": this.renewMedical,
    "click js-renew-sport": this.renewSport,
  };

  /** Whether others may come, as the server has told or the player has switched since. */
  #acceptsPatients = false;
  #acceptsTrainees = false;

  protected template() {
    return office({
      ...this.loaded.licensesInfo,
      acceptsPatients: this.#acceptsPatients,
      acceptsTrainees: this.#acceptsTrainees,
    });
  }

  protected override onDataLoaded() {
    const { doctor, coach } = this.loaded.licensesInfo;
    this.#acceptsPatients = Boolean(doctor.is_active);
    this.#acceptsTrainees = Boolean(coach.active);
    super.onDataLoaded();
  }

  /** The switch turns at once, and back when the server says no. */
  async toggleAcceptPatients() {
    const accepts = !this.#acceptsPatients;
    this.#acceptsPatients = accepts;
    const request = accepts ? "work.doctorLicense.start" : "work.doctorLicense.stop";
    const { error } = await this.ask(request, {}, { doesNotReload: true });
    if (!error) return;
    this.#acceptsPatients = !accepts;
    this.render();
  }

  async toggleAcceptTrainees({ element }: Tap) {
    const accepts = !this.#acceptsTrainees;
    this.#acceptsTrainees = accepts;
    const request = accepts ? "work.trainerLicense.start" : "work.trainerLicense.stop";
    const licenseId = element.dataset.licenseId ?? "";
    const { error } = await this.ask(request, { licenseId }, { doesNotReload: true });
    if (!error) return;
    this.#acceptsTrainees = !accepts;
    this.render();
  }

  gotoLicenseSettings({ element }: Tap) {
    this.lockUI();
    const licenseId = element.dataset.licenseId ?? "";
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
      const msg = wordsOf(reply, "Licence is prolonged");
      this.app.screens.modal("common/success-popup", { msg });
    };
    this.lockUI();
    this.app.screens.modal("common/confirmation-popup", {
      msg: `${tr("License renewal price")} ${cost} ${currency}`,
      callback: renew,
    });
  }
}
