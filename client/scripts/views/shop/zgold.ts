/*
 * Lists the packages of one payment provider, lets the player change the provider, and follows an
 * order to its end. Packages are read again when the data has loaded, when the store has refreshed
 * and when the provider changes. `payments.ordered` is shared beyond this view and blocks a second
 * order while one is pending, even after the screen has been opened anew.
 */
import type { PurchaseResult, ZgoldPackage } from "../../services/payments/provider";
import { shopTabs } from "../../templates/shop/shop-tabs";
import { shopZgold } from "../../templates/shop/zgold";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { reportOrder, reportPurchase } from "./zgold-reports";

/** Sells zGold for real money. */
export default class ShopZgoldView extends QMItemView {
  override title = "Shop";
  override readonly tabs = shopTabs;
  override readonly data = load({ payments: () => this.app.paymentsService.whenReady() });
  override get events(): EventMap {
    return { "click js-change-provider": this.changeProvider, "click js-buy": this.onZGoldBuy };
  }

  #provider: string | undefined;
  #packages: readonly ZgoldPackage[] = [];

  protected template() {
    const { payments } = this.loaded;
    return shopZgold({
      providers: payments
        .getEnabledProviders()
        .map((id) => ({ id, name: payments.provider(id)?.getName() ?? id })),
      currentProvider: this.#provider,
      currencyList: this.#packages,
      ordered: payments.ordered,
    });
  }

  override initialize() {
    super.initialize();
    this.app.vent.on("store:re-refreshed", () => this.#readPackages(), { signal: this.signal });
  }

  protected override onDataLoaded() {
    this.#readPackages();
    super.onDataLoaded();
  }

  changeProvider({ element }: Tap) {
    const { provider } = element.dataset;
    if (!provider || !this.loaded.payments.isEnabled(provider)) return;
    this.#provider = provider;
    // Without this, the old provider's packages would stay during a pending order, since a list
    // that isn't empty is kept then.
    this.#packages = [];
    this.#readPackages();
  }

  #readPackages() {
    // The store may refresh before the payments have loaded, and `loaded` is not to be read until
    // then.
    if (!this.isLoaded) return;
    const { payments } = this.loaded;
    // Takes the first enabled provider once; a choice made by the player survives later refreshes.
    this.#provider ??= payments.getEnabledProviders()[0];
    // What is being bought is not for sale meanwhile, and stays in its place.
    if (payments.ordered === undefined || this.#packages.length === 0)
      this.#packages = payments.provider(this.#provider ?? "")?.loadCurrencyList() ?? [];
    this.render();
  }

  /** However long it takes, the buyer learns how it has ended, wherever they are by then. */
  async onZGoldBuy({ element }: Tap) {
    const { payments } = this.loaded;
    const id = element.dataset.itemId ?? "";
    const name = this.#provider ?? "";
    const provider = payments.provider(name);
    if (!provider || payments.ordered !== undefined) return;
    // Noted before the wait, to be compared with whoever is logged in afterwards.
    const { userId } = this.app;
    // Holds the list of this moment, since `#packages` may be another one when the report of
    // success needs the price.
    const order = { id, zgold: provider.getCurrencyZgold(id), packages: this.#packages };
    reportOrder(this.app, order);
    const ordering = payments.order(name, id);
    // Rendered between ordering and waiting, so that the package shows as busy meanwhile.
    this.render();
    const result = await ordering;
    if (result?.status === "success") reportPurchase(this.app, order, result);
    // The purchase is reported in any case, but told only to the player who began it.
    if (result && userId === this.app.userId) this.#tell(result);
  }

  /**
   * Success goes through the payments service, which also serves purchases that arrive later.
   * Other results open a popup here, on top of whatever screen is shown.
   */
  #tell(result: PurchaseResult) {
    const { paymentsService, screens, shortInfo } = this.app;
    if (result.status === "success") return paymentsService.tellSuccess(result);
    // It may have arrived all the same. This also renews a session that is over, for another attempt.
    shortInfo.refresh();
    if (result.status === "uncompleted") {
      const text = tr("Purchase uncompleted. Please try to refresh purchases or contact us");
      const comfort = tr("If you have paid, your zGold comes by itself");
      const msg = [text, comfort, `(purchase id: ${result.transaction_id})`];
      screens.modal("common/info-popup", { msg, isNews: true });
    } else {
      // `||` rather than `??`, because a message can be empty.
      const msg = result.error.message || tr("Purchase failed");
      // In these two cases the purchase may still come through, so the player gets the popup that
      // can refresh.
      if (result.isVerified || result.isUnanswered) screens.modal("shop/fail-popup", { msg });
      else screens.modal("common/info-popup", { msg, isNews: true });
    }
  }
}
