import type { App } from "../app";
import type { PaymentsService } from "../services/payments";
import { tr } from "../texts";

/** Buys for game money, and is the way to where zGold is bought for real money. */
export class ShopController {
  readonly #app: App;

  constructor(app: App) {
    this.#app = app;
  }

  /** Leads to the packages of zGold, if there is a way to pay for them. */
  async gotoZGoldPurchase(): Promise<void> {
    const { payments, screens } = this.#app;
    const service = await payments.service().catch(() => undefined);
    if (!service) this.#app.showConnectionError();
    else if (await this.#canPay(service)) screens.main("shop/zgold");
    else screens.modal("common/info-popup", { msg: tr("In-app purchases disabled") });
  }

  async #canPay(service: PaymentsService): Promise<boolean> {
    if (service.getEnabledProviders().length === 0) return false;
    this.#app.showLoader();
    const canPay = await service.readyAll();
    this.#app.hideLoader();
    return canPay;
  }
}
