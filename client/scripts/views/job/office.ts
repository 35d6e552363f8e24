/*
 * Shows the player's doctor and coach licences, switches whether each accepts visitors, and starts
 * their renewal. What is shown as accepting combines the loaded flags with the switches turned
 * since, and the next start or stop request is picked from that same result. Renewal asks first,
 * naming the cost, and sends its request from the callback.
 */
import type { OptionsOf, Pointer } from "../../requests";
import type { Licence } from "../../requests/work";
import { jobTabs } from "../../templates/job/job-tabs";
import { office } from "../../templates/job/office";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import { Switches } from "../base/switches";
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

  /**
   * Remembers which of the two settings were turned; `#accepts` lays this over the loaded data.
   */
  readonly #switches = new Switches<"patients" | "trainees">(this);

  protected template() {
    return office({ ...this.loaded.licensesInfo, accepts: this.#accepts });
  }

  /** Whether others may come. */
  get #accepts() {
    const { doctor, coach } = this.loaded.licensesInfo;
    const { turned } = this.#switches;
    // Being in `turned` inverts the loaded flag: active and turned gives false, inactive and
    // turned gives true, and an unturned setting keeps its loaded value.
    return {
      patients: doctor.is_active !== turned.has("patients"),
      trainees: coach.active !== turned.has("trainees"),
    };
  }

  toggleAcceptPatients() {
    // The request is the opposite of the present state: accepting patients leads to `stop`, not
    // accepting to `start`.
    const way = this.#accepts.patients ? "stop" : "start";
    return this.#turn("patients", `work.doctorLicense.${way}`, {});
  }

  toggleAcceptTrainees({ element }: Tap) {
    const licenseId = Number(element.dataset.licenseId);
    const way = this.#accepts.trainees ? "stop" : "start";
    return this.#turn("trainees", `work.trainerLicense.${way}`, { licenseId });
  }

  /**
   * The type parameter ties `options` to the pointer, so the trainer requests must carry a
   * `licenseId` where the doctor ones take an empty object.
   */
  #turn<P extends Pointer>(who: "patients" | "trainees", pointer: P, options: OptionsOf<P>) {
    const how = { shownBy: this };
    // `Switches` receives a function rather than a running request, and that function resolves to
    // the reply alone, without the error.
    return this.#switches.turn(
      who,
      async () => (await this.outcomeOf(pointer, options, how)).reply,
    );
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
    // Runs only as the callback of the question below; without a reply no success is shown.
    const renew = async () => {
      const reply = await this.send(request, {});
      if (!reply) return;
      this.showSuccess(reply, "Licence is prolonged");
    };
    this.askFirst(`${tr("License renewal price")} ${cost} ${currency}`, renew);
  }
}
