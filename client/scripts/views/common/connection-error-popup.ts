import InfoPopupView from "./info-popup";

/** Tells that the server cannot be reached. Others may want to make way for it while it stands. */
export default class ConnectionErrorPopupView extends InfoPopupView {
  override initialize() {
    this.app.vent.trigger("popup:connection_error:open");
    super.initialize();
  }

  override destroy() {
    super.destroy();
    this.app.vent.trigger("popup:connection_error:close");
  }
}
