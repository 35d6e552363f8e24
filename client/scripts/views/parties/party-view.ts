import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";

/** The base of the screens on which a party is run. */
export abstract class PartyView<Extra extends object = object> extends QMItemView<Extra> {
  override title = "";
  override readonly hasLowScene: boolean = true;

  /** Only players with a passport run parties. */
  protected withPassport(action: () => void) {
    this.lockUI();
    return this.app.quests.doIfCompleted("social_passport", action);
  }

  /** Asks with a text key, or in words that are ready. */
  protected confirm(question: string, callback: () => unknown) {
    this.app.screens.modal("common/confirmation-popup", { msg: tr(question), callback });
  }
}
