import type { StoreProduct } from "../../platform/phone-store";
import { store } from "../../platform/store";
import { number, text } from "../../requests/read";
import { tr } from "../../texts";
import { type Failure, failure, type Success } from "./provider";
import { ask, credentialsFor, refusalIn } from "./requests";
import { VerifiedPayments } from "./verified-payments";

interface Verified {
  readonly status: "verified";
  readonly payment_id: string;
}

interface Surroundings {
  /** With it the game server takes purchases that were made for trial. */
  readonly testKey?: string | undefined;
  /** Who is signed in; 0 for nobody. */
  player(): number;
  finishInStore(product: StoreProduct): void;
}

/** How often the game server is asked again when it is busy with the same purchase. */
const repetitions = 3;

/**
 * What the phone's store has been paid for, on its way to the player: the game server verifies and
 * finishes each purchase, and only then may the store forget it. Whatever fails stays and is taken up again.
 */
export class PaidPurchases {
  readonly #around: Surroundings;
  readonly #verified = new VerifiedPayments();
  /** What the store has reported in this run, by transaction. */
  readonly #reported = new Map<string, StoreProduct>();
  readonly #underWay = new Set<string>();
  readonly #done = new Set<string>();
  /** Whether cookies go along: the way in which the game server was last heard. */
  #credentials: RequestCredentials | undefined;

  constructor(around: Surroundings) {
    this.#around = around;
  }

  /** The phone's store does not know who plays: the player who is about to pay is remembered here. */
  expect(productId: string): void {
    store.set("zgold_buyers", {
      ...store.get("zgold_buyers"),
      [productId]: this.#around.player(),
    });
  }

  /** Those of the player who is signed in that nobody works at and that are not finished. */
  get waiting(): readonly string[] {
    const all = new Set([...this.#verified.transactions, ...this.#reported.keys()]);
    return [...all].filter((one) => !this.#underWay.has(one) && this.isOwn(one));
  }

  /** What the store reports waits from now on, unless it is finished. */
  report(transaction: string, product: StoreProduct): void {
    // The store may not have heard yet that it can forget it.
    if (this.#done.has(transaction)) this.#around.finishInStore(product);
    else this.#reported.set(transaction, product);
  }

  /** What somebody else has paid for on this phone stays until they are back. */
  isOwn(transaction: string): boolean {
    const product = this.#reported.get(transaction)?.id ?? "";
    const buyer = this.#verified.get(transaction)?.buyer ?? store.get("zgold_buyers")?.[product];
    return buyer === undefined || buyer === this.#around.player();
  }

  /** Brings a purchase on its way as far as it gets now. */
  async advance(transaction: string): Promise<Success | Failure> {
    this.#underWay.add(transaction);
    try {
      this.#credentials = await credentialsFor("platform");
      const verified = await this.#verify(transaction);
      return verified.status === "error"
        ? verified
        : await this.#finish(transaction, verified.payment_id);
    } finally {
      this.#underWay.delete(transaction);
    }
  }

  async #verify(transaction: string): Promise<Verified | Failure> {
    const known = this.#verified.get(transaction);
    if (known) return { status: "verified", payment_id: known.payment_id };
    const product = this.#reported.get(transaction);
    if (!product) return failure("INVALID_PRODUCT", "Invalid product to verify");
    const buyer = this.#around.player();
    let outcome = await this.#askToVerify(transaction, product);
    for (let left = repetitions; left > 0 && isLocked(outcome); left -= 1)
      outcome = await this.#askToVerify(transaction, product);
    if (outcome.status === "verified") {
      const { payment_id } = outcome;
      this.#verified.add(transaction, { product: product.id, payment_id, buyer });
    }
    return outcome;
  }

  async #askToVerify(transaction: string, product: StoreProduct): Promise<Verified | Failure> {
    const reply = await this.#ask("verify", transaction, { product: JSON.stringify(product) });
    const payment_id = text(reply?.payment_id);
    if (reply?.status === "success" && payment_id) return { status: "verified", payment_id };
    return (reply && refusalIn(reply)) ?? unanswered();
  }

  async #finish(transaction: string, payment_id: string): Promise<Success | Failure> {
    const reply = await this.#ask("finish", transaction, { payment_id });
    const refusal = reply && refusalIn(reply);
    const isFinished = reply?.status === "success";
    if (isFinished || refusal) this.#forgetInStore(transaction);
    if (!isFinished) return { ...(refusal ?? unanswered()), isVerified: true };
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
    if (product) this.#around.finishInStore(product);
    this.#reported.delete(transaction);
  }

  /** Nothing is asked, and so nothing answered, once the buyer has left or where no answer would be heard. */
  async #ask(
    step: "verify" | "finish",
    transaction: string,
    form: Readonly<Record<string, string>>,
  ) {
    const credentials = this.#credentials;
    if (!credentials || !this.isOwn(transaction)) return undefined;
    return ask(`platform/${step}`, {
      form,
      query: { __test: this.#around.testKey },
      credentials,
    });
  }
}

/** The player may have paid, and must not think that it was for nothing. */
export const unanswered = () => {
  const words = tr("Purchase uncompleted. Please try to refresh purchases or contact us");
  return failure("FATAL_ERROR", words, { isUnanswered: true });
};

const isLocked = (outcome: Verified | Failure) =>
  outcome.status === "error" && outcome.error.code === "LOCK_ERROR";
