import { options } from "../options";
import { store } from "../platform/store";
import { wordsOf } from "../server/call";
import { settings } from "../templates/settings";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap } from "./base/taps";

/** The player's own account. */
export default class SettingsView extends QMItemView {
  override title = "Settings";
  override readonly data = load({
    info: "user.info.short",
    email: "user.email",
    languages: "user.languages",
    socialAccounts: "social.getLinkedAccounts",
  });
  override get events(): EventMap {
    return { "click js-select-language": this.selectLanguage, "click js-logout": this.logout };
  }

  protected template() {
    return settings({ ...this.loaded, version: options.version.value, busy: this.busy });
  }

  selectLanguage() {
    const languages = Object.entries(this.loaded.languages.languages);
    const collection = languages.map(([, title], index) => ({ id: index + 1, title }));
    this.app.screens.dialog("common/select-dialog-cb", {
      collection,
      callback: async (id) => {
        const dialog = this.app.screens.current;
        const [localization] = languages[Number(id) - 1] ?? [];
        await this.send("user.setLanguage", { localization }, { doesNotReload: true });
        this.app.screens.back(dialog);
      },
    });
  }

  async logout() {
    store.remove("tutorial_skipped");
    const { error } = await this.ask("logout", {}, { busy: "js-logout" });
    this.app.screens.main("login");
    // This device has forgotten the player in any case; the server may not have.
    if (error) this.showMessage(wordsOf(error));
  }
}
