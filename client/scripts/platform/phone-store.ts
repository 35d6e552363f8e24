/** Something that the phone's store sells, as the store knows it. */
export interface StoreProduct {
  readonly id: string;
  /** False also while it is being bought, and until what is paid for it is finished. */
  readonly canPurchase: boolean;
  /** In the player's currency, as the store writes it. */
  readonly price?: string | null;
  /** The latest purchase of it. */
  readonly transaction?: { readonly id?: string } | null;
}

export interface StoreError {
  readonly code?: string | number;
  readonly message?: string;
}

/** What the store tells while the client runs. */
export interface StoreSignals {
  /** It can sell from now on. */
  ready(): void;
  /**
   * A purchase is paid and not finished: one that was just made, or one of an earlier run. It may be told
   * several times.
   */
  approved(product: StoreProduct): void;
  /** Nothing was bought: the player has changed their mind, or the store tells why. */
  stopped(productId: string, error?: StoreError): void;
  /** The products have changed. */
  changed(): void;
  /** Trouble that concerns no single product. */
  error(error: StoreError): void;
}

/** The store that the phone's apps come from. Everything it sells here is used up and can be bought again. */
export interface PhoneStore {
  /** To be called once, before all else. */
  start(signals: StoreSignals, settings: { readonly debug: boolean }): void;
  register(product: { readonly id: string; readonly alias: string }): void;
  product(id: string): StoreProduct | undefined;
  /** Shows the store's own purchase dialogue. */
  order(id: string): void;
  /** Ends the purchase that the product came with, so that the store forgets it. Doing so twice is harmless. */
  finish(product: StoreProduct): void;
  /** Reads the products and the purchases that are not finished anew. */
  refresh(): void;
  /** Reads the products alone: where `refresh` would ask the player for a password. */
  reload(): void;
}
