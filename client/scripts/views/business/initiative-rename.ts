/*
 * Proposes new names for a corporation and shows what the renaming costs. Typing updates a private
 * pair of names, which the template displays and saving sends along with the corporation's id. The
 * price is only for display, so it may be absent.
 */
import { renameCorporation } from "../../templates/business/rename-corporation";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldName, fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { ProposalView } from "./proposal-view";

export default class InitiativeRenameView extends ProposalView {
  override title = "Change of name";
  /** A name can be proposed without knowing its price. */
  override readonly data = load({
    renamePrice: async () => (await this.app.server.ask("business.getCorpRenamePrice", {})).reply,
  });
  override get events(): EventMap {
    return { "input js-name": this.changeName };
  }

  #names = { name_ru: "", name_en: "" };

  protected template() {
    const price = this.loaded.renamePrice?.rename_corporation_price;
    return renameCorporation({ names: this.#names, price });
  }

  changeName(tap: Tap) {
    // Replaces just the entry called like the input, so the inputs must be named name_ru and
    // name_en, the keys that saving reads.
    this.#names = { ...this.#names, [fieldName(tap)]: fieldValue(tap) };
  }

  protected saveProposal() {
    const { name_ru, name_en } = this.#names;
    const { corporationId } = this.options;
    if (!name_ru || !name_en) return this.showMessage(tr("All fields are required"));
    return this.propose("business.proposeCorpRename", { corporationId, name_ru, name_en });
  }
}
