import type { GatedAction } from "../models/level-access-config";
import type { Reply } from "../requests/contract";
import type { LicenceShop } from "../requests/replies/licences";
import { wordsOf } from "../server/call";
import { type LicenceOffer, licencePicture, licenceShop } from "../templates/licence-shop";
import { tr } from "../texts";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";
import { gateTo } from "./components/gate";

type Licences = LicenceShop["Licenses"];

/** The base of the shops that sell licences to earn from other players. */
export abstract class LicenceShopView extends QMItemView {
  override readonly data = load({ licenses: "work.licenses" });
  override get events(): EventMap {
    return { "click js-buy-license": this.buyLicense };
  }

  protected abstract readonly gate: GatedAction;
  protected abstract readonly purchase:
    | "work.licenses.buyDoctorLicense"
    | "work.licenses.buyTrainerLicense";
  protected abstract offersIn(licences: Licences): readonly LicenceOffer[];
  /** The id of the licence that the player has. */
  protected abstract heldIn(licences: Licences): number | undefined;

  /** Reports a purchase that replaced nothing better. */
  protected reportFirstTry(_offer: LicenceOffer): void {}
  /** Reports a purchase that the player has insisted on. */
  protected abstract reportConfirmed(offer: LicenceOffer): void;

  protected template() {
    const { currentLevel, Licenses } = this.loaded.licenses;
    const held = this.heldIn(Licenses);
    return licenceShop({
      offers: this.offersIn(Licenses).filter(({ id }) => id !== held),
      gate: gateTo(this.app, this.gate, currentLevel),
    });
  }

  buyLicense({ element }: Tap) {
    const offer = this.offersIn(this.loaded.licenses.Licenses).find(
      ({ id }) => id === Number(element.dataset.licenseId),
    );
    if (!offer) return;
    const { name, price, currency } = offer;
    const callback = () => this.#buy(offer);
    const img = licencePicture(offer);
    this.app.screens.modal("common/buy-popup", { name, price, currency, img, callback });
  }

  /** The game server asks back where the player would lose a better licence. */
  async #buy(offer: LicenceOffer) {
    const options = { licenseId: offer.id, confirm: false };
    const { reply, error } = await this.outcomeOf(this.purchase, options);
    if (error) return this.showFailure(error);
    if (reply.better_licence) {
      this.#takeBackSign();
      const msg = tr("YOU HAVE A BETTER LICENSE");
      const callback = () => this.#insist(offer);
      return this.askFirst(msg, callback);
    }
    this.reportFirstTry(offer);
    await this.#tell(offer, reply);
  }

  async #insist(offer: LicenceOffer) {
    const options = { licenseId: offer.id, confirm: true };
    const reply = await this.send(this.purchase, options);
    if (!reply) return;
    this.reportConfirmed(offer);
    await this.#tell(offer, reply);
  }

  /** Where the game server says nothing, its shop tells whether the player has the licence now. */
  async #tell({ id }: LicenceOffer, said: Reply) {
    const { reply: shop } = await this.app.server.ask("work.licenses", {});
    const isHeld = shop && this.heldIn(shop.Licenses) === id;
    if (!isHeld) this.#takeBackSign();
    this.showMessage(
      wordsOf(said, isHeld ? "Well done" : "Insufficient level to purchase a license"),
    );
  }

  /** The tap has had its answer, yet nothing is bought. */
  #takeBackSign() {
    this.done = undefined;
    this.render();
  }
}
