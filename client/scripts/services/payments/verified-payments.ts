import { store } from "../../platform/store";

/**
 * Payments that the game server has verified and not finished, by the transaction at the phone's store.
 * They outlive the client.
 */
export class VerifiedPayments {
  readonly #payments = new Map(Object.entries(store.get("unfinished_payments") ?? {}));

  get transactions(): readonly string[] {
    return [...this.#payments.keys()];
  }

  idOf(transaction: string): string | undefined {
    return this.#payments.get(transaction)?.payment_id;
  }

  add(transaction: string, product: string, payment_id: string): void {
    this.#payments.set(transaction, { product, payment_id });
    this.#save();
  }

  remove(transaction: string): void {
    this.#payments.delete(transaction);
    this.#save();
  }

  #save(): void {
    store.set("unfinished_payments", Object.fromEntries(this.#payments));
  }
}
