/*
 * Fills the message popup with the success template; button, gain and callbacks are inherited.
 */
import { type SuccessPopup, successPopup } from "../../templates/common/success-popup";
import { MessagePopupView } from "./message-popup";

export default class SuccessPopupView extends MessagePopupView<SuccessPopup> {
  protected template() {
    return successPopup(this.options);
  }
}
