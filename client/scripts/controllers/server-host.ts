import type { App } from "../app";
import type { Host, Unsettled } from "../server/host";
import { tr } from "../texts";

/** What the player is asked who does the same once more. */
const questions: Readonly<Record<Unsettled, string>> = {
  "under way": "Do this again, though it is under way?",
  lost: "Do this again, though it may have worked?",
};

/** What the server client brings about in the game around it. */
export const serverHost = (app: App): Host => ({
  reloadMenu: (loading) => app.menu.view?.reload(loading === "busy"),
  reloadHeader: (loading) => app.shortInfo.view?.reload(loading === "busy"),
  changeEnergy: (difference) => app.shortInfo.changeEnergy(difference),
  forgetQuests: () => app.quests.clearCache(),
  learnTrades: (companies) => app.light.learn(companies),
  reloadOutdated: (showLoader) => app.screens.reloadOutdated(showLoader),
  wantsRepeated: (former) =>
    new Promise((resolve) => {
      const refuse = () => resolve(false);
      const question = {
        msg: tr(questions[former]),
        callback: () => resolve(true),
        onBack: refuse,
      };
      app.screens.modal("common/confirmation-popup", question, () =>
        // However the popup is left: its answer comes right after that.
        app.screens.current?.signal.addEventListener("abort", () => queueMicrotask(refuse)),
      );
    }),
  showMessage: (msg) => app.screens.modal("common/info-popup", { msg }),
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
