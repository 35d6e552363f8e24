/*
 * Collects two names and a logo and asks the server to found a corporation with them. The names
 * gather in a private field as they are typed, the picture sits in the uploader, and the loaded
 * price info supplies a default picture and the sum reported to the statistics. Creating reads all
 * of these, and the view closes only once the server has replied.
 */
import { corporationPicture } from "../../formats/pictures";
import { createCorporation } from "../../templates/business/create-corporation";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldName, fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { LogoUpload } from "../components/logo-upload";

/** Founds a corporation. */
export default class CreateCorporationView extends QMItemView {
  override title = "The new corporation";
  override readonly data = load({ business: "business.corporationOpenPrice" });
  override get events(): EventMap {
    return {
      "input js-name": this.changeName,
      "click js-select-image": this.#logo.selectAndUploadImage,
      "click js-create": this.createCompany,
    };
  }

  #names = { name_ru: "", name_en: "" };
  readonly #logo = new LogoUpload(this, "business.corporationLogo");

  protected template() {
    return createCorporation({
      offer: this.loaded.business.new_corporation_info,
      names: this.#names,
      logo: this.#logo.file,
    });
  }

  changeName(tap: Tap) {
    // The input's own name is the key, so the two inputs must be called name_ru and name_en.
    // Spreading the old object first keeps the other name.
    this.#names = { ...this.#names, [fieldName(tap)]: fieldValue(tap) };
  }

  async createCompany() {
    const { name_ru, name_en } = this.#names;
    if (!name_ru || !name_en) return this.showMessage(tr("All fields are required"));
    const { price, default_picture } = this.loaded.business.new_corporation_info;
    const logo = corporationPicture(this.#logo.file ?? default_picture);
    const names = { name_ru, name_en, logo };
    const reply = await this.send("business.createCorporation", names);
    // Without a reply the view stays open and the names are kept for another try.
    if (!reply) return;
    this.app.ga("send", "event", "corporation", "zgoldbuy", "create_corporation", price);
    this.back();
    this.showSuccess(reply, "Corporation was created");
  }
}
