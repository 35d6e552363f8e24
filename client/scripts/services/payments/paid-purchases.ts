import type { StoreProduct } from "../../platform/phone-store";
import { number, text } from "../../requests/read";
import { tr } from "../../texts";
import { type Failure, failure, type Success } from "./provider";
import { ask, refusalIn } from "./requests";
import { VerifiedPayments } from "./verified-payments";

interface Verified {
  readonly status: "verified";
  readonly payment_id: string;
}

/** How often the game server is asked again when it is busy with the same purchase. */
const repetitions = 3;

/**
 * What the phone's store has been paid for, on its way to the player: the game server verifies and
 * finishes each purchase, and only then may the store forget it. Whatever fails stays and is taken up again.
 */
export class PaidPurchases {
  readonly #testKey: string | undefined;
  readonly #finishInStore: (product: StoreProduct) => void;
  readonly #verified = new VerifiedPayments();
  /** What the store has reported in this run, by transaction. */
  readonly #reported = new Map<string, StoreProduct>();
  readonly #underWay = new Set<string>();
  readonly #done = new Set<string>();

  constructor(finishInStore: (product: StoreProduct) => void, testKey?: string) {
    this.#finishInStore = finishInStore;
    this.#testKey = testKey;
  }

  /** Those that nobody works at and that are not finished. */
  get waiting(): readonly string[] {
    const all = new Set([...this.#verified.transactions, ...this.#reported.keys()]);
    return [...all].filter((one) => !this.#underWay.has(one));
  }

  /** Remembers what the store reports, and tells whether that is to be worked at. */
  report(transaction: string, product: StoreProduct): boolean {
    if (this.#done.has(transaction)) {
      // The store had not heard yet that it may forget it.
      this.#finishInStore(product);
      return false;
    }
    this.#reported.set(transaction, product);
    return !this.#underWay.has(transaction);
  }

  /** Brings a purchase on its way as far as it gets now. */
  async advance(transaction: string): Promise<Success | Failure> {
    this.#underWay.add(transaction);
    try {
      const verified = await this.#verify(transaction);
      return verified.status === "error"
        ? verified
        : await this.#finish(transaction, verified.payment_id);
    } finally {
      this.#underWay.delete(transaction);
    }
  }

  async #verify(transaction: string): Promise<Verified | Failure> {
    const known = this.#verified.idOf(transaction);
    if (known) return { status: "verified", payment_id: known };
    const product = this.#reported.get(transaction);
    if (!product) return failure("INVALID_PRODUCT", "Invalid product to verify");
    let outcome = await this.#askToVerify(product);
    for (let left = repetitions; left > 0 && isLocked(outcome); left -= 1)
      outcome = await this.#askToVerify(product);
    if (outcome.status === "verified")
      this.#verified.add(transaction, product.id, outcome.payment_id);
    return outcome;
  }

  async #askToVerify(product: StoreProduct): Promise<Verified | Failure> {
    const reply = await this.#ask("verify", { product: JSON.stringify(product) });
    if (!reply) return unanswered();
    const payment_id = text(reply.payment_id);
    if (reply.status === "success" && payment_id) return { status: "verified", payment_id };
    return refusalIn(reply) ?? unclear();
  }

  async #finish(transaction: string, payment_id: string): Promise<Success | Failure> {
    const reply = await this.#ask("finish", { payment_id });
    if (!reply) return { ...unanswered(), isVerified: true };
    const refusal = refusalIn(reply);
    const isFinished = reply.status === "success";
    if (isFinished || refusal) this.#forgetInStore(transaction);
    if (!isFinished) return { ...(refusal ?? unclear()), isVerified: true };
    this.#done.add(transaction);
    this.#verified.remove(transaction);
    return {
      status: "success",
      amount: number(reply.amount),
      transaction_id: text(reply.transaction_id),
      payment_id: text(reply.payment_id),
    };
  }

  /** The game server knows the payment: the player may buy the same again. */
  #forgetInStore(transaction: string): void {
    const product = this.#reported.get(transaction);
    if (product) this.#finishInStore(product);
    this.#reported.delete(transaction);
  }

  #ask(step: "verify" | "finish", form: Readonly<Record<string, string>>) {
    return ask(`platform/${step}`, { form, query: { __test: this.#testKey } });
  }
}

const unclear = () => failure("FATAL_ERROR", tr("Failed to create payment"));

/** The player has paid, and must not think that it was for nothing. */
const unanswered = () => {
  const words = tr("Purchase uncompleted. Please try to refresh purchases or contact us");
  return failure("FATAL_ERROR", words, { isUnanswered: true });
};

const isLocked = (outcome: Verified | Failure) =>
  outcome.status === "error" && outcome.error.code === "LOCK_ERROR";
