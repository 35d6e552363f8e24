/*
 * Founds a party from the name, motto and logo that the base form keeps, and shows the price
 * beside them. The view goes back only once the request has succeeded, so after a refusal the form
 * is still there.
 */
import { createParty } from "../../templates/parties/create-party";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { PartyFormView } from "./party-form-view";

/** Founds a party. */
export default class CreatePartyView extends PartyFormView {
  override title = "New party";
  override readonly data = load({ price: "party.create.price" });
  override get events(): EventMap {
    return { "click js-create-party": this.createParty };
  }

  protected template() {
    return createParty({ ...this.form, price: this.loaded.price.price });
  }

  async createParty() {
    const { filledIn } = this;
    // `filledIn` is either the values to send or, as a string, the message about what is missing,
    // such as "Specify the name".
    if (typeof filledIn === "string") return this.showMessage(tr(filledIn));
    if (!(await this.send("party.create", filledIn))) return;
    const { amount = 0 } = this.loaded.price.price ?? {};
    this.app.ga("send", "event", "party", "zgoldbuy", "createparty", amount);
    this.back();
  }
}
