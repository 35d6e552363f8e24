import type { Bridge } from "../../platform/bridge";
import { pause } from "../../platform/pause";
import { number, text } from "../../requests/read";
import { tr } from "../../texts";
import { type PageReport, pay } from "./payment-window";
import {
  failure,
  type PaymentsProvider,
  type PurchaseResult,
  type ZgoldPackage,
  zgoldOf,
} from "./provider";
import { ask, packagesOf, refusalIn, statusOf } from "./requests";

const isPaid = 3;

/** How long to wait before each further question for a payment's status. */
const patience = [1_000, 3_000, 6_000];

interface XsollaSettings {
  /** Where the payment page lies. */
  readonly page: string;
  readonly bridge: Pick<Bridge, "isPhoneShell" | "openPage">;
}

/** Sells through a payment page. What it takes reaches the game server whether the client runs or not. */
export class XsollaPayments implements PaymentsProvider {
  readonly #settings: XsollaSettings;
  #packages: readonly ZgoldPackage[] = [];
  #loading: Promise<readonly ZgoldPackage[] | undefined> | undefined;

  constructor(settings: XsollaSettings) {
    this.#settings = settings;
  }

  getName(): string {
    return "Xsolla";
  }

  isEnabled(): boolean {
    return true;
  }

  async ready(): Promise<boolean> {
    if (this.#packages.length === 0) {
      this.#loading ??= packagesOf("xsolla");
      const packages = await this.#loading;
      this.#loading = undefined;
      if (packages) this.#packages = packages;
    }
    return this.#packages.length > 0;
  }

  /** The game server learns of every payment by itself. */
  refresh(): void {}

  setPendingPurchaseCallbacks(): void {}

  /** Whoever has the payment page open may still pay there. */
  endOrder(): void {}

  loadCurrencyList(): readonly ZgoldPackage[] {
    return this.#packages;
  }

  getCurrencyZgold(packageId: string): number {
    return zgoldOf(this.#packages, packageId);
  }

  async order(packageId: string): Promise<PurchaseResult> {
    const reply = await ask("xsolla/getVirtualCurrencyToken", {
      query: { item_id: packageId },
    });
    const [token, payment] = [text(reply?.token), text(reply?.payment_id)];
    // Without its id nobody could tell what becomes of the payment.
    if (!reply || !token || !payment)
      return (reply && refusalIn(reply)) ?? failure("FATAL_ERROR", tr("Purchase failed"));
    const page = new URL(this.#settings.page, location.href);
    page.searchParams.set("access_token", token);
    return this.#check(payment, await pay(page, this.#settings.bridge));
  }

  /** The game server alone knows whether the payment has arrived. */
  async #check(payment_id: string, report: PageReport): Promise<PurchaseResult> {
    const reply = await this.#statusOf(payment_id);
    const status = number(reply?.payment_status);
    if (reply && status === isPaid)
      return {
        status: "success",
        amount: number(reply.amount),
        transaction_id: text(reply.transaction_id),
        payment_id: text(reply.payment_id),
      };
    if (report !== "error") return { status: "uncompleted", transaction_id: payment_id };
    return status
      ? failure("PAYMENT_FAILED", tr("Payment failed or not completed correctly"))
      : failure("FATAL_ERROR", tr("Server error"));
  }

  async #statusOf(payment_id: string) {
    for (const wait of [0, ...patience]) {
      if (wait) await pause(wait);
      const reply = await statusOf(payment_id);
      if (number(reply?.payment_status)) return reply;
    }
    return undefined;
  }
}
