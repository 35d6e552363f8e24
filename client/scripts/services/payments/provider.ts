import { list, number, optional, record, text } from "../../requests/read";

export const packageReader = record({
  /** At the phone's store, too. */
  id: text,
  alias: text,
  zgold: number,
  title: text,
  description: text,
  bonus_items: list(record({ image: text, quantity: number })),
  /** As the player reads it, in whatever currency. */
  price: text,
  usd_price: optional(number),
  /** What analytics is told, and in what currency. */
  price_ga: optional(number),
  currency_ga: optional(text),
  consumable: text,
});
/** An amount of zGold that is sold for real money. */
export type ZgoldPackage = ReturnType<typeof packageReader>;

export interface Success {
  readonly status: "success";
  /** The zGold that the player has got. */
  readonly amount: number;
  readonly transaction_id: string;
  readonly payment_id: string;
}

/** Paid, as it seems, but the game server does not know of it yet. */
interface Uncompleted {
  readonly status: "uncompleted";
  readonly transaction_id: string;
}

export interface Failure {
  readonly status: "error";
  readonly error: { readonly code: string; readonly msg: string; readonly message: string };
  /** The game server has verified the purchase, but not finished it. */
  readonly isVerified?: boolean;
  /** The player has paid, and the game server has not said what becomes of it. */
  readonly isUnanswered?: boolean;
}

export type PurchaseResult = Success | Uncompleted | Failure;

/** Words go under both names: the game server calls them `message`, others `msg`. */
export const failure = (
  code: string,
  msg: string,
  more: Pick<Failure, "isVerified" | "isUnanswered"> = {},
): Failure => ({ status: "error", error: { code, msg, message: msg }, ...more });

/** What is done with purchases that no order waits for. */
export interface PendingPurchaseCallbacks {
  success(result: Success): void;
  error?(result: Failure): void;
}

/** A way to pay with real money. */
export interface PaymentsProvider {
  getName(): string;
  /** False for good once it is clear that it can't work here. */
  isEnabled(): boolean;
  /** Gets ready if need be, and tells whether it can sell now. */
  ready(): Promise<boolean>;
  /** Takes up what is paid and not finished. */
  refresh(): void;
  setPendingPurchaseCallbacks(callbacks: PendingPurchaseCallbacks): void;
  /** What it sells, as far as it is loaded. */
  loadCurrencyList(): readonly ZgoldPackage[];
  getCurrencyZgold(packageId: string): number;
  /** One at a time. Never rejects: a failure is a result too. */
  order(packageId: string): Promise<PurchaseResult>;
  /** The buyer has left the game: the next player must not wait for an answer to them. */
  endOrder(): void;
}

export const zgoldOf = (packages: readonly ZgoldPackage[], id: string): number =>
  packages.find((one) => one.id === id)?.zgold ?? 0;
