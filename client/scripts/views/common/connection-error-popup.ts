import { infoPopup } from "../../templates/common/info-popup";
import InfoPopupView from "./info-popup";

/** Tells that the server cannot be reached. Others may want to make way for it while it stands. */
export default class ConnectionErrorPopupView extends InfoPopupView {
  protected override template() {
    return infoPopup({ ...this.options, trouble: "failed" });
  }

  override initialize() {
    this.app.vent.trigger("popup:connection_error:open");
    super.initialize();
  }

  override destroy() {
    super.destroy();
    this.app.vent.trigger("popup:connection_error:close");
  }
}
