import { options } from "../options";
import { store } from "../platform/store";
import { firstFlash } from "../server/call";
import { settings } from "../templates/settings";
import { tr } from "../texts";
import { QMItemView } from "./item-view";

export default class SettingsView extends QMItemView {
  override readonly title = "Settings";
  override readonly events = { "click js-logout": this.logout };

  protected template() {
    return settings({ version: options.version.value, busy: this.busy });
  }

  async logout() {
    const { screens } = this.app;
    store.remove("tutorial_skipped");
    const { error } = await this.ask("logout", {}, { busy: "js-logout" });
    screens.main("login");
    // This device has forgotten the player in any case; the server may not have.
    if (error)
      screens.modal("common/info-popup", { msg: firstFlash(error) ?? tr("Something went wrong") });
  }
}
