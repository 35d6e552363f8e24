import { QMItemView } from "../base/item-view";

/** The base of the screens on which a party is run. */
export abstract class PartyView<Extra extends object = object> extends QMItemView<Extra> {
  override title = "";
  override readonly hasLowScene = true;

  /** Only players with a passport run parties. */
  protected withPassport(action: () => void) {
    this.lockUI();
    return this.app.quests.doIfCompleted("social_passport", () => this.leadOn(action));
  }
}
