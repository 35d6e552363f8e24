/*
 * Edits the name, motto, logo and admission of the player's party. The loaded party gives the
 * starting values, and the player's changes are kept apart from it until `apply` sends them all
 * together. Turning the switch alone sends nothing.
 */
import { managePartyForm } from "../../templates/parties/manage";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { PartyFormView } from "./party-form-view";

/** Changes how the player's party presents itself, and whether it takes whoever asks. */
export default class ManagePartyView extends PartyFormView {
  override title = "Party management";
  override readonly data = load({ info: "party.info" });
  override get events(): EventMap {
    return { "click o-switcher": this.switchApproval, "click js-apply": this.apply };
  }

  /**
   * Undefined until the switch is first turned, so that `isOpen` can tell "untouched", where the
   * loaded value counts, from "turned off".
   */
  #isOpen: boolean | undefined;

  protected template() {
    return managePartyForm({ ...this.form, isOpen: this.isOpen });
  }

  protected override get first() {
    const { name, party_info: motto, party_file_name: logo } = this.loaded.info.party.Party;
    return { name, motto, logo };
  }

  protected get isOpen(): boolean {
    return this.#isOpen ?? this.loaded.info.party.Party.auto_approve;
  }

  switchApproval() {
    // Goes through the getter, so the first turn inverts the loaded value: an `auto_approve` of
    // true becomes false.
    this.#isOpen = !this.isOpen;
    this.render();
  }

  async apply() {
    const { filledIn, isOpen } = this;
    if (typeof filledIn === "string") return this.showMessage(tr(filledIn));
    const changes = { ...filledIn, auto: isOpen ? 1 : 0 };
    const reply = await this.send("party.update", changes);
    if (!reply) return;
    this.back();
    this.showSuccess(reply, "Settings saved");
  }
}
