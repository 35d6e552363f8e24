import type { App } from "../app";
import type { Host } from "../server/host";

/** What the server client brings about in the game around it. */
export const serverHost = (app: App): Host => ({
  reloadMenu: (loading) => app.menu.view?.reload(loading === "busy"),
  reloadHeader: (loading) => app.shortInfo.view?.reload(loading === "busy"),
  changeEnergy: (difference) => app.shortInfo.changeEnergy(difference),
  forgetQuests: () => app.quests.clearCache(),
  learnTrades: (companies) => app.light.learn(companies),
  recheck: (showLoader) => app.screens.current?.checkDataCacheAndReload(showLoader),
  showMessage: (msg) => app.screens.modal("common/info-popup", { msg }),
  holdPage() {
    const { current } = app.screens;
    app.showLoader();
    current?.lockUI();
    return () => {
      app.hideLoader();
      current?.unlockUI();
    };
  },
  useLocale(locale) {
    if (locale !== app.translations.getLocale()) void app.translations.setLocaleAndFetch(locale);
  },
  signedInAgain(userId) {
    app.server.invalidateAllCache();
    if (userId) app.session.setUserId(userId);
    app.userEvents.startNodeConnect();
  },
  // It tells why the server lets nobody in, and leads to the sign-in.
  sessionLost() {
    if (app.userId) app.screens.main("auto_login");
  },
  signedOut: () => app.session.leave(),
});
