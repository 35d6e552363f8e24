import { QMItemView } from "../base/item-view";

/** The base of popups that tell what the player has won: it flies to where they find it. */
export abstract class RewardView<Options extends object> extends QMItemView<Options> {
  override initialize() {
    super.initialize();
    this.app.shortInfo.receive(this);
  }
}
