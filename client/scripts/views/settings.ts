import { options } from "../options";
import { store } from "../platform/store";
import { wordsOf } from "../server/call";
import { settings } from "../templates/settings";
import { QMItemView } from "./base/item-view";
import type { EventMap } from "./base/taps";

export default class SettingsView extends QMItemView {
  override title = "Settings";
  override get events(): EventMap {
    return { "click js-logout": this.logout };
  }

  protected template() {
    return settings({ version: options.version.value, busy: this.busy });
  }

  async logout() {
    store.remove("tutorial_skipped");
    const { error } = await this.ask("logout", {}, { busy: "js-logout" });
    this.app.screens.main("login");
    // This device has forgotten the player in any case; the server may not have.
    if (error) this.showMessage(wordsOf(error));
  }
}
