import { infoPopup } from "../../templates/common/info-popup";
import InfoPopupView from "./info-popup";

/** Tells that the server cannot be reached. Others may make up for what has failed once it has gone. */
export default class ConnectionErrorPopupView extends InfoPopupView {
  protected override template() {
    return infoPopup({ ...this.options, trouble: "failed" });
  }

  override destroy() {
    super.destroy();
    this.app.vent.trigger("popup:connection_error:close");
  }
}
