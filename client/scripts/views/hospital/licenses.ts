/*
 * Fits doctors' licences into the shop of the base class. It turns the server's licence types into
 * offers, tells which one the player holds, and reports purchases to the statistics; the base
 * class decides when each of these happens.
 */
import { textFor } from "../../formats/counts";
import type { LicenceShop } from "../../requests/replies/licences";
import { hospitalTabs } from "../../templates/hospital/hospital-tabs";
import type { LicenceOffer } from "../../templates/licence-shop";
import { tr } from "../../texts";
import { LicenceShopView } from "../licence-shop-view";

type Licences = LicenceShop["Licenses"];

/** Sells licences to treat others. */
export default class DoctorLicencesView extends LicenceShopView {
  override title = "Hospital";
  override readonly tabs = hospitalTabs;
  override readonly className = "hospital-layout";
  protected readonly gate = "UserDoctorLicenceCreate";
  protected readonly purchase = "work.licenses.buyDoctorLicense";

  protected offersIn({ medicalLicenceTypes }: Licences) {
    // The type is spread first, so `price` and `lines` win over fields of the same name. A type
    // with `cost` 50, `can_cure` 10 and `experience_coefficient` 2 gets the price 50 and the
    // values 10 and `x2`.
    return medicalLicenceTypes.map(({ DoctorLicenceType: type }) => ({
      ...type,
      price: type.cost,
      lines: [
        { value: type.can_cure, label: textFor(type.can_cure, "patients") },
        { value: `x${type.experience_coefficient}`, label: tr("experience") },
      ],
    }));
  }

  protected heldIn({ currentMedicalLicence }: Licences) {
    // Undefined for a player who holds no medical licence.
    return currentMedicalLicence?.DoctorLicenceType.id;
  }

  protected override reportFirstTry({ price }: LicenceOffer) {
    this.app.ga("send", "event", "healing licence", "", String(price));
    this.app.attribution.milestone("doctor_licence");
  }

  /**
   * Google Analytics reads what follows `event` as category, action, label and value, so the id is
   * the label here and the price the value.
   */
  protected reportConfirmed({ id, price }: LicenceOffer) {
    this.app.ga("send", "event", "clinic", "healing licence", id, price);
  }
}
