import { type InfoPopup, infoPopup } from "../../templates/common/info-popup";
import { MessagePopupView } from "./message-popup";

export default class InfoPopupView extends MessagePopupView<InfoPopup> {
  protected template() {
    return infoPopup(this.options);
  }
}
