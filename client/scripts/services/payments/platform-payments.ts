import { log } from "../../platform/log";
import type { PhoneStore, StoreError, StoreProduct } from "../../platform/phone-store";
import { text } from "../../requests/read";
import { tr } from "../../texts";
import { PaidPurchases, unanswered } from "./paid-purchases";
import {
  failure,
  type PaymentsProvider,
  type PendingPurchaseCallbacks,
  type PurchaseResult,
  type ZgoldPackage,
  zgoldOf,
} from "./provider";
import { packagesOf } from "./requests";

const names: Readonly<Record<string, string>> = {
  android: "Playstore",
  ios: "Appstore",
  "windows phone": "Windows store",
};

const readyWithin = 5_000;
/** The player may have to find their card first, but some stores never answer. */
const decidedWithin = 180_000;
const takeUpEvery = 120_000;
const takeUpDelay = 15_000;

/** What the player buys at the moment. */
interface Order {
  readonly productId: string;
  /** From then on the game server has the only say. */
  isPaid: boolean;
  end(result: PurchaseResult): void;
}

/** Some stores write the sign of a currency that not every phone's letters have. */
const readable = (price = "") => price.replace("₽", "руб.") || "-";

const notBought = ({ code, message }: StoreError = {}) =>
  failure(text(code) || "FATAL_ERROR", message || tr("Purchase failed"));

interface PlatformSettings {
  readonly platform: string;
  readonly store: PhoneStore | undefined;
  /** With it the game server takes purchases that were made for trial. */
  readonly testKey?: string | undefined;
  readonly debug?: boolean | undefined;
  /** Who is signed in; 0 for nobody. */
  player(): number;
  /** The store's products are others than before. */
  productsChanged(): void;
}

/** Sells through the store that the phone's apps come from. */
export class PlatformPayments implements PaymentsProvider {
  readonly #settings: PlatformSettings;
  readonly #purchases: PaidPurchases;
  #packages: readonly ZgoldPackage[] = [];
  #loading: ReturnType<typeof packagesOf> | undefined;
  #isStarted = false;
  #isReady = false;
  #tellReady: () => void = () => {};
  readonly #whenReady = new Promise<void>((resolve) => {
    this.#tellReady = resolve;
  });
  #order: Order | undefined;
  #pending: PendingPurchaseCallbacks | undefined;
  #takeUpTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(settings: PlatformSettings) {
    this.#settings = settings;
    const { player, testKey } = settings;
    this.#purchases = new PaidPurchases({
      player,
      testKey,
      finishInStore: (product) => this.#finishInStore(product),
    });
  }

  getName(): string {
    return names[this.#settings.platform] ?? tr("Store");
  }

  isEnabled(): boolean {
    return this.#settings.store !== undefined;
  }

  async ready(): Promise<boolean> {
    const { store } = this.#settings;
    this.#advanceAll();
    if (!store) return false;
    if (!this.#isStarted) this.#start(store);
    await this.#loadPackages(store);
    const patience = new Promise((resolve) => setTimeout(resolve, readyWithin));
    if (!this.#isReady) await Promise.race([this.#whenReady, patience]);
    return this.#isReady;
  }

  refresh(): void {
    this.#advanceAll();
    if (this.#isReady) this.#readStore();
  }

  setPendingPurchaseCallbacks(callbacks: PendingPurchaseCallbacks): void {
    this.#pending = callbacks;
  }

  loadCurrencyList(): readonly ZgoldPackage[] {
    return this.#packages.flatMap((one) => {
      const product = this.#settings.store?.product(one.id);
      if (!product?.canPurchase) return [];
      return {
        ...one,
        price: readable(product.price ?? ""),
        price_ga: one.usd_price,
        currency_ga: "USD",
      };
    });
  }

  getCurrencyZgold(packageId: string): number {
    return zgoldOf(this.#packages, packageId);
  }

  endOrder(): void {
    this.#order?.end(notBought());
  }

  async order(packageId: string): Promise<PurchaseResult> {
    const { store } = this.#settings;
    // It may have been paid for already, and be on its way to the player.
    if (!store?.product(packageId)?.canPurchase) return notBought();
    const result = this.#beginOrder(packageId);
    this.#purchases.expect(packageId);
    try {
      store.order(packageId);
    } catch (error) {
      log.warn("The store takes no order", error);
      this.#stopOrder();
    }
    await result;
    this.#takeUpLater();
    return result;
  }

  #beginOrder(productId: string): Promise<PurchaseResult> {
    return new Promise((resolve) => {
      const order: Order = {
        productId,
        isPaid: false,
        end: (result) => {
          clearTimeout(timer);
          // Whatever the store tells from now on belongs to no order.
          this.#order = undefined;
          resolve(result);
        },
      };
      const timer = setTimeout(() => !order.isPaid && order.end(unanswered()), decidedWithin);
      this.#order = order;
    });
  }

  #start(store: PhoneStore): void {
    this.#isStarted = true;
    store.start(
      {
        ready: () => {
          this.#isReady = true;
          this.#tellReady();
        },
        approved: (product) => this.#approved(product),
        stopped: (productId, error) => {
          if (this.#order?.productId === productId) this.#stopOrder(error);
        },
        changed: this.#settings.productsChanged,
        error: (error) => this.#stopOrder(error),
      },
      { debug: this.#settings.debug === true },
    );
    setInterval(() => this.#takeUpLater(), takeUpEvery);
  }

  /** Asks the game server as long as it has told of nothing to sell. */
  async #loadPackages(store: PhoneStore): Promise<void> {
    if (this.#packages.length > 0) return;
    this.#loading ??= packagesOf("platform");
    const packages = await this.#loading;
    this.#loading = undefined;
    // Others may have waited for the same list.
    if (this.#packages.length > 0) return;
    this.#packages = packages ?? [];
    for (const { id, alias } of this.#packages) store.register({ id, alias });
    this.#readStore();
  }

  #readStore(): void {
    const { platform, store } = this.#settings;
    if (platform === "ios") store?.reload();
    else store?.refresh();
  }

  #stopOrder(error?: StoreError): void {
    if (!this.#order?.isPaid) this.#order?.end(notBought(error));
  }

  #finishInStore(product: StoreProduct): void {
    try {
      this.#settings.store?.finish(product);
    } catch (error) {
      // It will report the purchase again.
      log.warn("The store could not finish a purchase", error);
    }
  }

  #approved(product: StoreProduct): void {
    const order = this.#order?.productId === product.id ? this.#order : undefined;
    const transaction = text(product.transaction?.id);
    if (!transaction) {
      log.info("The store reports a purchase without a transaction", product);
      order?.end(failure("INVALID_PRODUCT", "Invalid product to verify"));
      return;
    }
    this.#purchases.report(transaction, product);
    // The store may still ask for somebody who has left.
    if (!this.#purchases.isOwn(transaction)) order?.end(notBought());
    if (!this.#purchases.waiting.includes(transaction)) return;
    if (order) order.isPaid = true;
    void this.#advance(transaction, order);
  }

  #advanceAll(): void {
    for (const transaction of this.#purchases.waiting) void this.#advance(transaction);
  }

  async #advance(transaction: string, order?: Order): Promise<void> {
    const buyer = this.#settings.player();
    const result = await this.#purchases.advance(transaction);
    if (order && order === this.#order) order.end(result);
    else if (buyer !== this.#settings.player()) return;
    else if (result.status === "success") this.#pending?.success(result);
    else this.#pending?.error?.(result);
  }

  /** Once in a while, and soon after each order. The store is left alone while the player is about to pay. */
  #takeUpLater(): void {
    this.#takeUpTimer ??= setTimeout(async () => {
      this.#takeUpTimer = undefined;
      if ((await this.ready()) && !this.#order) this.#readStore();
    }, takeUpDelay);
  }
}
