/*
 * Builds the Host through which the server client acts on the game; its callbacks look up views
 * and the current screen when they run, and pass over those that are absent.
 */
import type { App } from "./app";
import type { Host } from "./server/host";

/** What the server client brings about in the game around it. */
export const serverHost = (app: App): Host => ({
  reloadMenu: (loading) => app.menu.view?.reload(loading === "busy"),
  reloadHeader: (loading) => app.shortInfo.view?.reload(loading === "busy"),
  changeEnergy: (difference) => app.shortInfo.changeEnergy(difference),
  forgetQuests: () => app.quests.clearCache(),
  recheck: (showLoader) => app.screens.current?.checkDataCacheAndReload(showLoader),
  showMessage: (msg) => app.screens.modal("common/info-popup", { msg }),
  holdPage() {
    app.showLoader();
    app.screens.current?.lockUI();
    return () => {
      app.hideLoader();
      app.screens.current?.unlockUI();
    };
  },
  async useLocale(locale) {
    // Sign-ins report their locale here too, so an unchanged one must cost neither a fetch nor a
    // redraw.
    if (locale === app.translations.getLocale()) return;
    await app.translations.setLocaleAndFetch(locale);
    // Drawing waits for the fetch, or the old texts would be drawn again.
    app.menu.view?.render();
    app.shortInfo.view?.render();
    app.screens.current?.render();
  },
  signedInAgain(userId) {
    app.session.setUserId(userId);
    app.userEvents.restartNodeConnect();
  },
  sessionLost() {
    if (app.userId) app.screens.main("login");
  },
  signedOut: () => app.session.leave(),
});
