import { store, type VerifiedPayment } from "../../platform/store";

/**
 * Payments that the game server has verified and not finished, by the transaction at the phone's store.
 * They outlive the client.
 */
export class VerifiedPayments {
  readonly #payments = new Map(Object.entries(store.get("unfinished_payments") ?? {}));

  get transactions(): readonly string[] {
    return [...this.#payments.keys()];
  }

  get(transaction: string): VerifiedPayment | undefined {
    return this.#payments.get(transaction);
  }

  add(transaction: string, payment: VerifiedPayment): void {
    this.#payments.set(transaction, payment);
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
