import type { App } from "../app";
import type { OptionsOf } from "../requests";
import type { Reply } from "../requests/contract";
import type { Purchase } from "../requests/replies/shop";
import type { CallOutcome } from "../server/call";
import type { PaymentsService } from "../services/payments";
import { tr } from "../texts";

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

  /** Buys so many of some goods. It is never sent again when it may have taken place. */
  async buyItem(
    itemId: number,
    quantity = 1,
    currency = this.CURRENCY_ZGOLD_ID,
  ): Promise<CallOutcome<Purchase>> {
    const wanted = { id: itemId, quantity, currency };
    const { reply, ...refusal } = judged(await this.#app.server.ask("shop.check_can_buy", wanted));
    if (!reply) return refusal;
    return this.#buy({ id: reply.id, quantity: reply.quantity, currency }, moreAttempts);
  }

  async #buy(order: OptionsOf<"shop.buy">, attemptsLeft: number): Promise<CallOutcome<Purchase>> {
    const outcome = judged(await this.#app.server.ask("shop.buy", order));
    const isLocked = outcome.error?.error_code === "LOCK_ERROR";
    return isLocked && attemptsLeft > 0 ? this.#buy(order, attemptsLeft - 1) : outcome;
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
