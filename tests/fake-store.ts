import type {
  PhoneStore,
  StoreProduct,
  StoreSignals,
} from "../client/scripts/platform/phone-store";

/** What the player does in the store's purchase dialogue; "later": the bank takes its time. */
export type StoreAnswer = "buy" | "cancel" | "refuse" | "later";

interface Purchase {
  readonly product: string;
  readonly transaction: string;
  readonly isPaid: boolean;
}

/**
 * A phone's store that does what the test says. Like a real one it outlives the client, in what it is
 * given to keep its purchases in. It also runs within a page: it can use nothing from outside itself.
 */
export class FakeStore implements PhoneStore {
  readonly #memory: Pick<Storage, "getItem" | "setItem">;
  readonly #products = new Set<string>();
  #signals: StoreSignals | undefined;
  /** What its purchase dialogue is about, while that is open. */
  asked: string | undefined;
  /** What the client has had done, in order. */
  readonly done: string[] = [];

  constructor(memory: Pick<Storage, "getItem" | "setItem">) {
    this.#memory = memory;
  }

  /** Those that the client has not finished. */
  get purchases(): readonly Purchase[] {
    return JSON.parse(this.#memory.getItem("phone's store") ?? "[]");
  }

  set purchases(purchases: readonly Purchase[]) {
    this.#memory.setItem("phone's store", JSON.stringify(purchases));
  }

  start(signals: StoreSignals): void {
    this.#signals = signals;
    // The queue of purchases is told at once on some phones, and several times on others.
    setTimeout(() => this.report());
  }

  register({ id }: { readonly id: string }): void {
    this.#products.add(id);
  }

  product(id: string): StoreProduct | undefined {
    if (!this.#products.has(id)) return undefined;
    const purchase = this.purchases.find(({ product }) => product === id);
    return {
      id,
      price: `${id.replace(/\D/g, "")} ₽`,
      canPurchase: !purchase && this.asked !== id,
      ...(purchase && { transaction: { id: purchase.transaction } }),
    };
  }

  order(id: string): void {
    this.done.push(`order ${id}`);
    this.asked = id;
  }

  finish({ id, transaction }: StoreProduct): void {
    this.done.push(`finish ${id}`);
    this.purchases = this.purchases.filter((one) => one.transaction !== transaction?.id);
    this.#signals?.changed();
  }

  refresh(): void {
    this.done.push("refresh");
    setTimeout(() => {
      this.#signals?.ready();
      this.report();
    });
  }

  reload(): void {
    this.done.push("reload");
    setTimeout(() => this.#signals?.ready());
  }

  answer(how: StoreAnswer): void {
    const { asked: product } = this;
    if (!product) throw new Error("The store has asked nothing");
    this.asked = undefined;
    if (how === "buy" || how === "later") {
      const transaction = `T${Date.now()}-${this.done.length}`;
      this.purchases = [...this.purchases, { product, transaction, isPaid: how === "buy" }];
    }
    if (how === "buy") this.report();
    else if (how === "refuse")
      this.#signals?.stopped(product, { code: 6, message: "Your card was refused" });
    else this.#signals?.stopped(product);
  }

  /** The bank has paid what was to come later. */
  approve(): void {
    this.purchases = this.purchases.map((one) => ({ ...one, isPaid: true }));
    this.report();
  }

  /** Tells of all that is paid and not finished. */
  report(): void {
    for (const { product, isPaid, transaction } of this.purchases)
      if (isPaid)
        this.#signals?.approved({
          id: product,
          canPurchase: false,
          transaction: { id: transaction },
        });
  }

  fail(message: string): void {
    this.#signals?.error({ code: 1, message });
  }
}
