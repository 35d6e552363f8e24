/*
 * Maps each payment address to a record that can answer it. `paymentsAt` finds the record, and
 * `answerPayment` runs it and turns a `Refusal` into an error reply. A store purchase goes through
 * verify and then finish, which credits it; a browser purchase gets a token for the payment page
 * and then asks for its status.
 */
import { said, translated } from "../words/said";
import { type Payment, type Payments, packages } from "../world/payments";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";

interface Asked {
  readonly payments: Payments;
  /** Refuses strangers. */
  readonly player: Player;
  /** The address's fields and the form's. */
  readonly fields: URLSearchParams;
}

interface PaymentAnswer {
  /** True: the request changes something. */
  readonly isAction: boolean;
  /**
   * Called apart from its record, so it cannot use `this`. It refuses by throwing a `Refusal`.
   */
  answer(asked: Asked): object;
}

const paid = 3;
const open = 1;

const receipt = ({ id, bought }: Payment) => ({
  amount: bought.zgold,
  transaction_id: `Z${id}`,
  payment_id: id,
});

const list: PaymentAnswer = {
  isAction: false,
  // One price goes out in several shapes: 5 dollars become the text "$5" and twice the number 5.
  answer: () => ({
    items: packages.map(({ id, title, description, zgold, dollars, bonus }) => ({
      id,
      alias: id,
      zgold,
      title,
      description,
      bonus_items: bonus.map(({ type, count }) => ({ image: type.image, quantity: count })),
      price: `$${dollars}`,
      usd_price: dollars,
      price_ga: dollars,
      currency_ga: "USD",
      consumable: id,
    })),
  }),
};

/** What the game server says about real money, by address. */
const answers: Readonly<Record<string, PaymentAnswer>> = {
  "/payments/platform/getVirtualCurrencyList": list,
  "/payments/xsolla/getVirtualCurrencyList": list,

  "/payments/platform/verify": {
    isAction: true,
    answer({ payments, player, fields }) {
      // Without a product this reads an empty record, which has no transaction and is refused on
      // the next line.
      const { id, transaction } = JSON.parse(fields.get("product") ?? "{}");
      if (!transaction?.id) throw new Refusal(said("Payment failed or not completed correctly"));
      // Sending the same transaction again gives the same payment, so a client may repeat this
      // step. Nothing is credited until finish.
      const payment = payments.verify(player, String(transaction.id), String(id));
      return { status: "success", ...receipt(payment) };
    },
  },

  "/payments/platform/finish": {
    isAction: true,
    answer({ payments, fields }) {
      const payment = payments.payment(fields.get("payment_id") ?? "");
      // May run more than once for one payment; the gold arrives only the first time.
      payment.credit();
      return { status: "success", ...receipt(payment) };
    },
  },

  "/payments/xsolla/getVirtualCurrencyToken": {
    isAction: false,
    answer({ payments, player, fields }) {
      // The token opens the payment page, while the payment's id is for asking about its status.
      const { token, payment } = payments.openPage(player, fields.get("item_id") ?? "");
      return { token, payment_id: payment.id };
    },
  },

  "/payments/xsolla/paymentStatus": {
    isAction: false,
    answer({ payments, fields }) {
      const payment = payments.payment(fields.get("payment_id") ?? "");
      return { payment_status: payment.isCredited ? paid : open, ...receipt(payment) };
    },
  },
};

export const paymentsAt = (path: string): PaymentAnswer | undefined => answers[path];

/** Refusals have a shape of their own here. */
export function answerPayment({ answer }: PaymentAnswer, asked: Asked): object {
  // Answers have to be synchronous: a promise would be returned before it fails, and its refusal
  // would miss the `catch`.
  try {
    return answer(asked);
  } catch (failure) {
    // Anything but a refusal goes on to the caller.
    if (!(failure instanceof Refusal)) throw failure;
    return { error: { code: "REFUSED", message: translated(failure.reason, asked.player.locale) } };
  }
}
