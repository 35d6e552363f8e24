/*
 * Fits the trainer licences into the shared licence shop: it names the gate and the purchase,
 * turns the reply into offers, finds the licence already held and reports a purchase to the
 * statistics.
 */
import type { LicenceShop } from "../../requests/replies/licences";
import type { LicenceOffer } from "../../templates/licence-shop";
import { stadiumTabs } from "../../templates/stadium/stadium-tabs";
import { tr } from "../../texts";
import { LicenceShopView } from "../licence-shop-view";

type Licences = LicenceShop["Licenses"];

/** Sells licences to train others. */
export default class TrainerLicencesView extends LicenceShopView {
  override title = "Stadium";
  override readonly tabs = stadiumTabs;
  protected readonly gate = "UserTrainerLicenceCreate";
  protected readonly purchase = "work.licenses.buyTrainerLicense";

  protected offersIn({ licenseTypes }: Licences) {
    // Each type keeps its own fields and gains a count and two labelled lines; a coefficient of
    // 1.5 reads "x1.5".
    return licenseTypes.map(({ GrantType: type }) => ({
      ...type,
      count: type.licence_volume,
      lines: [
        { value: `x${type.efficiency_coefficient}`, label: tr("efficiency") },
        { value: `x${type.experience_coefficient}`, label: tr("experience") },
      ],
    }));
  }

  protected heldIn({ currentSportLicence }: Licences) {
    // Undefined as long as the player holds no licence.
    return currentSportLicence?.GrantType.id;
  }

  protected reportConfirmed({ name, price }: LicenceOffer) {
    this.app.ga("send", "event", "stadium", "training licence", name, price);
  }
}
