import type { ScreenId } from "../../screens";
import type { QMItemView } from "./item-view";
import { storeTabs } from "./tab-strip";
import type { EventMap, Tap } from "./taps";

/** What the hook classes do that every screen knows. */
export function baseHooks(screen: QMItemView): EventMap {
  const open =
    (kind: "main" | "tab" | "dialog" | "modal") =>
    ({ element: { dataset } }: Tap) => {
      screen.lockUI();
      const options = dataset.screenOptions ? { screen_options: dataset.screenOptions } : {};
      screen.app.screens[kind](dataset.screenId as ScreenId, options);
    };

  const openCard =
    (id: ScreenId, option: string) =>
    ({ element: { dataset } }: Tap) => {
      screen.lockUI();
      screen.app.screens.dialog(id, { [option]: dataset[option] });
    };

  return {
    "click js-goto-main"(tap) {
      screen.app.showLoader();
      open("main")(tap);
    },
    "click js-goto-tab": open("tab"),
    "click js-goto-dialog": open("dialog"),
    "click js-goto-modal": open("modal"),
    "click js-profile": openCard("users/profile", "userId"),
    "click js-company-overview": openCard("business/company-overview", "companyId"),
    "click js-corporation-overview": openCard("business/corporation-overview", "corporationId"),

    "click js-back": (tap) => screen.jsBack(tap),
    "click js-repeat"(tap) {
      screen.jsBack(tap);
      screen.options.repeat?.();
    },
    "click js-close"() {
      if (screen.type !== "dialog" && screen.type !== "modal") return;
      screen.close();
      screen.options.onClose?.();
    },

    "click js-load-again": () => screen.reload(),
    "click js-chat": () => screen.app.chat.show(),
    "pointerup c-tabs": ({ element }) => storeTabs(element, screen.id),
  };
}
