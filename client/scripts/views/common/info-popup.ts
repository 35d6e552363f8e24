import { type InfoPopup, infoPopup } from "../../templates/common/info-popup";
import { MessagePopupView } from "./message-popup";

export default class InfoPopupView extends MessagePopupView<InfoPopup> {
  protected template() {
    return infoPopup(this.options);
  }

  /** What was bought flies to where the player finds it. */
  override initialize() {
    super.initialize();
    if (this.options.bought) this.app.shortInfo.receive(this);
  }
}
