import type { App } from "../app";
import type { Reply } from "../requests/contract";
import type { Purchase } from "../requests/replies/shop";
import { type CallOutcome, moot } from "../server/call";
import type { PaymentsService } from "../services/payments";
import { tr } from "../texts";
import type { QMItemView } from "../views/base/item-view";

/** How often a purchase is sent again that the game server had no hand free for. */
const moreAttempts = 3;

/** Buys for game money, and is the way to where zGold is bought for real money. */
export class ShopController {
  readonly CURRENCY_ZGOLD_ID = 1;
  readonly CURRENCY_DADIZURO_ID = 2;
  /** Won in fights; the army sells for them. */
  readonly CURRENCY_PVP_BADGES_ID = 3;

  readonly #app: App;

  constructor(app: App) {
    this.#app = app;
  }

  /** Buys so many of some goods, unless the player leaves the screen before they are ordered. */
  async buyItem(
    screen: Pick<QMItemView, "outcomeOf" | "isDestroyed">,
    itemId: number,
    quantity = 1,
    currency = this.CURRENCY_ZGOLD_ID,
  ): Promise<CallOutcome<Purchase>> {
    const wanted = { id: itemId, quantity, currency };
    const { reply, error } = judged(await screen.outcomeOf("shop.check_can_buy", wanted));
    if (screen.isDestroyed) return { error: moot };
    if (!reply) return { error };
    const order = { id: reply.id, quantity: reply.quantity, currency };
    for (let attemptsLeft = moreAttempts; ; attemptsLeft -= 1) {
      const outcome = judged(await screen.outcomeOf("shop.buy", order));
      const isLocked = outcome.error?.error_code === "LOCK_ERROR";
      if (!isLocked || attemptsLeft === 0) return outcome;
    }
  }

  /** Leads to the packages of zGold, if there is a way to pay for them. */
  async gotoZGoldPurchase(): Promise<void> {
    const { paymentsService, screens } = this.#app;
    const service = await paymentsService.load().catch(() => undefined);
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

/** The shop may say no without marking its reply as a refusal. */
function judged<R extends Reply & { readonly status: string }>(
  outcome: CallOutcome<R>,
): CallOutcome<R> {
  const { reply } = outcome;
  return !reply || reply.status === "success" ? outcome : { error: { ...reply, error: 1 } };
}
