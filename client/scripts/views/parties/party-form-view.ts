import { partyPicture } from "../../formats/pictures";
import type { PartyForm } from "../../templates/parties/party-form";
import { fieldName, fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { LogoUpload } from "../components/logo-upload";

/** The base of the forms in which a party presents itself; what was typed stays until it is taken. */
export abstract class PartyFormView extends QMItemView {
  override get events(): EventMap {
    return {
      "input js-party-text": this.keepTyped,
      "click js-select-image": this.#logo.selectAndUploadImage,
    };
  }

  readonly #logo = new LogoUpload(this, "party.logo");
  #typed: Partial<Pick<PartyForm, "name" | "motto">> = {};

  /** What the form begins with. */
  protected get first(): PartyForm {
    return { name: "", motto: "", logo: undefined };
  }

  protected get form(): PartyForm {
    const { first } = this;
    return { ...first, ...this.#typed, logo: this.#logo.file ?? first.logo };
  }

  /** What the game server takes; a text key tells what is missing. */
  protected get filledIn() {
    const { name, motto: description, logo } = this.form;
    if (!name) return "Specify the name";
    if (!description) return "Specify the party's motto";
    if (!logo) return "Upload the logo";
    return { name, description, logo: partyPicture(logo) };
  }

  keepTyped(tap: Tap) {
    this.#typed = { ...this.#typed, [fieldName(tap)]: fieldValue(tap) };
  }
}
