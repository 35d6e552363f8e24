import { options } from "../options";
import { store } from "../platform/store";
import { settings } from "../templates/settings";
import { dispensable, load } from "./base/data-map";
import type { EventMap, Tap } from "./base/taps";
import { LinkingView } from "./login/linking-view";

/** The player's own account. */
export default class SettingsView extends LinkingView {
  /** The answer to a choice was lost. The screen opens anew then, and learns which language holds. */
  static #isLanguageUnsure = false;

  override title = "Settings";
  override readonly data = load({
    info: "user.info.short",
    email: dispensable("user.email"),
    languages: dispensable("user.languages"),
    socialAccounts: dispensable("social.getLinkedAccounts"),
  });
  override get events(): EventMap {
    return { "click js-select-language": this.selectLanguage, "click js-logout": this.logout };
  }

  protected template() {
    return settings({
      ...this.loaded,
      networks: this.app.socialService.networks,
      accounts: this.#accounts,
      version: options.version.value,
    });
  }

  get #accounts(): ReadonlyMap<string, string> {
    const { accounts } = this.loaded.socialAccounts;
    return new Map(accounts.map(({ type, user_name }) => [type, user_name]));
  }

  /** What is linked stays so. */
  override async linkAccount(tap: Tap) {
    if (!this.#accounts.has(tap.element.dataset.type ?? "")) await super.linkAccount(tap);
  }

  protected onLinked() {
    this.app.attribution.milestone("social_account");
  }

  /** The header may lag behind a choice, and must not take it back. */
  protected override onDataLoaded() {
    super.onDataLoaded();
    if (!SettingsView.#isLanguageUnsure) return;
    SettingsView.#isLanguageUnsure = false;
    const { translations } = this.app;
    const { localization } = this.loaded.info.user.User;
    if (localization && localization !== translations.getLocale())
      void translations.setLocaleAndFetch(localization);
  }

  selectLanguage() {
    const languages = Object.entries(this.loaded.languages.languages);
    // Nobody speaks none: the list could not be had.
    if (languages.length === 0) return this.reload();
    const collection = languages.map(([, title], index) => ({ id: index + 1, title }));
    this.app.screens.dialog("common/select-dialog-cb", {
      collection,
      callback: async (id) => {
        const dialog = this.app.screens.current;
        const [localization] = languages[id - 1] ?? [];
        const shownBy = { loadEnds: () => this.app.translations.arrival };
        const how = { shownBy };
        const { error } = await this.outcomeOf("user.setLanguage", { localization }, how);
        SettingsView.#isLanguageUnsure = error?.isOutcomeUnknown === true;
        if (error) this.showFailure(error);
        this.app.screens.back(dialog);
      },
    });
  }

  async logout() {
    store.remove("tutorial_skipped");
    const { error } = await this.outcomeOf("logout", {});
    this.app.screens.main("login");
    // This device has forgotten the player in any case; the server may not have.
    if (error) this.showFailure(error);
  }
}
