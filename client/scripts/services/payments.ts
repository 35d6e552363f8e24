import type { Configuration } from "../options";
import type { Bridge } from "../platform/bridge";
import { PlatformPayments } from "./payments/platform-payments";
import type {
  PaymentsProvider,
  PendingPurchaseCallbacks,
  PurchaseResult,
} from "./payments/provider";
import { XsollaPayments } from "./payments/xsolla-payments";

/** A phone's browser pays like any other: only the game's own app can use the phone's store. */
export function sellingPlatform(
  { isPhoneShell, phone }: Pick<Bridge, "isPhoneShell" | "phone">,
  userAgent = navigator.userAgent,
): string {
  if (phone.device?.platform) return phone.device.platform.toLowerCase();
  if (isPhoneShell && /iPad|iPod|iPhone/.test(userAgent)) return "ios";
  if (isPhoneShell && /android/i.test(userAgent)) return "android";
  return /windows phone|wpdesktop/i.test(userAgent) ? "windows phone" : "browser";
}

type Settings = Pick<Configuration, "payments" | "paymentPage" | "paymentsTestKey" | "debug">;

interface Game {
  readonly bridge: Pick<Bridge, "isPhoneShell" | "openPage" | "phone">;
  /** Who is signed in; 0 for nobody. */
  player(): number;
  /** There may be other packages than before, or an order has ended. */
  changed(): void;
}

/** Sells zGold for real money, in the ways that a build names for the player's platform. */
export class PaymentsService {
  /** The package that the player is buying: nothing else can be bought meanwhile, nor the same again. */
  ordered: string | undefined;

  readonly #providers = new Map<string, PaymentsProvider>();
  readonly #game: Game;

  constructor(
    { payments = {}, paymentPage: page, paymentsTestKey: testKey, debug }: Settings,
    game: Game,
  ) {
    this.#game = game;
    const { bridge, player, changed: productsChanged } = game;
    const platform = sellingPlatform(bridge);
    const { store } = bridge.phone;
    if (payments.platform?.devices.includes(platform))
      this.#providers.set(
        "platform",
        new PlatformPayments({ platform, store, testKey, debug, player, productsChanged }),
      );
    if (page && payments.xsolla?.devices.includes(platform))
      this.#providers.set("xsolla", new XsollaPayments({ page, bridge }));
  }

  getEnabledProviders(): readonly string[] {
    return [...this.#providers.keys()].filter((name) => this.isEnabled(name));
  }

  provider(name: string): PaymentsProvider | undefined {
    return this.#providers.get(name);
  }

  isEnabled(name: string): boolean {
    return this.provider(name)?.isEnabled() ?? false;
  }

  /** Tells whether any of them can sell. */
  async readyAll(): Promise<boolean> {
    const all = [...this.#providers.values()];
    return (await Promise.all(all.map((provider) => provider.ready()))).includes(true);
  }

  /** Nothing comes of it while another order is under way. */
  async order(name: string, packageId: string): Promise<PurchaseResult | undefined> {
    const provider = this.provider(name);
    if (!provider || this.ordered !== undefined) return undefined;
    this.ordered = packageId;
    try {
      return await provider.order(packageId);
    } finally {
      this.ordered = undefined;
      this.#game.changed();
    }
  }

  endOrder(): void {
    for (const provider of this.#providers.values()) provider.endOrder();
  }

  setPendingPurchaseCallbacks(callbacks: PendingPurchaseCallbacks): void {
    for (const provider of this.#providers.values())
      provider.setPendingPurchaseCallbacks(callbacks);
  }

  refresh(): void {
    for (const provider of this.#providers.values()) provider.refresh();
  }
}
