/*
 * Builds the map from event-and-class keys to the handlers that screens have in common, such as
 * going somewhere, going back, closing and reloading. What a tap opens is read from the data
 * attributes of the tapped element; the other handlers act on the given screen or on its app.
 */
import type { ScreenId } from "../../screens";
import type { QMItemView } from "./item-view";
import { storeTabs } from "./tab-strip";
import type { EventMap, Tap } from "./taps";

/** What the hook classes do that every screen knows. */
export function baseHooks(screen: QMItemView): EventMap {
  const { app } = screen;

  /** Opens what `to` has put on the element. */
  const open =
    (kind: "main" | "tab" | "dialog" | "modal") =>
    ({ element: { dataset } }: Tap) =>
      app.screens[kind](dataset.screenId as ScreenId, {
        ...JSON.parse(dataset.options ?? "{}"),
        ...(dataset.screenOptions && { screen_options: dataset.screenOptions }),
      });

  // The option's name serves as the key in the dataset too: with "userId", an element with
  // data-user-id="7" opens the dialog with { userId: 7 }.
  const openCard =
    (id: ScreenId, option: string) =>
    ({ element: { dataset } }: Tap) =>
      app.screens.dialog(id, { [option]: Number(dataset[option]) });

  return {
    "click js-goto-main"(tap) {
      app.showLoader();
      open("main")(tap);
    },
    "click js-goto-tab": open("tab"),
    "click js-goto-dialog": open("dialog"),
    "click js-goto-modal": open("modal"),
    "click js-profile": openCard("users/profile", "userId"),
    "click js-company-overview": openCard("business/company-overview", "companyId"),
    "click js-corporation-overview": openCard("business/corporation-overview", "corporationId"),

    "click js-zgold-buy": () => app.shop.gotoZGoldPurchase(),

    "click js-back": (tap) => screen.jsBack(tap),
    async "click js-repeat"(tap) {
      // Going back is waited for, so `repeat` starts only after it has ended, and not at all if it
      // fails.
      await screen.jsBack(tap);
      await screen.options.repeat?.();
    },
    "click js-close"() {
      // On a main screen or a tab the tap does nothing, and `onClose` is not called either.
      if (screen.type !== "dialog" && screen.type !== "modal") return;
      screen.close();
      return screen.options.onClose?.();
    },

    "click js-load-again": () => screen.reload(),
    "click js-chat": () => app.chat.show(),
    "click c-skip-tutor-btn": () => app.tutorial.askToSkip(),
    "pointerup c-tabs": ({ element }) => storeTabs(element, screen.id),
  };
}
