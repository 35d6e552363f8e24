/*
 * Sells packages of zGold for real money. A purchase begins either with a transaction that the
 * phone reports or with a payment page opened under a random token, and both ways register a
 * Payment under its own id. Registering gives the player nothing yet: that happens when a caller
 * runs credit on the payment. The records are held in maps in memory, and nothing here removes
 * one.
 */
import { randomBytes } from "node:crypto";
import { said } from "../words/said";
import { type ItemType, itemTypes } from "./item-types";
import type { Player } from "./player";
import { Refusal } from "./refusal";

interface Package {
  readonly id: string;
  readonly title: string;
  readonly description: string;
  readonly zgold: number;
  readonly dollars: number;
  readonly bonus: readonly { readonly type: ItemType; readonly count: number }[];
}

/** What players get for real money. */
export const packages: readonly Package[] = [
  {
    id: "zg50",
    title: "A handful of zGold",
    description: "For whatever you need today",
    zgold: 50,
    dollars: 1.99,
    bonus: [],
  },
  {
    id: "zg150",
    title: "A purse of zGold",
    description: "A license, and something to drink to it",
    zgold: 150,
    dollars: 4.99,
    bonus: [{ type: itemTypes.energyDrink, count: 2 }],
  },
  {
    id: "zg500",
    title: "A chest of zGold",
    description: "Found a company and have gold left",
    zgold: 500,
    dollars: 14.99,
    bonus: [
      { type: itemTypes.energyDrink, count: 10 },
      { type: itemTypes.firstAid, count: 2 },
    ],
  },
];

export class Payment {
  readonly id: string;
  readonly player: Player;
  readonly bought: Package;
  isCredited = false;

  constructor(id: string, player: Player, bought: Package) {
    this.id = id;
    this.player = player;
    this.bought = bought;
  }

  /** Gives the player what was paid for, once. */
  credit(): void {
    if (this.isCredited) return;
    // Set before anything is given, so that a second call, even one made while the goods are
    // handed out, returns above and gives nothing.
    this.isCredited = true;
    this.player.receive({ kind: "zg", amount: this.bought.zgold });
    // For zg150 the player has got 150 zGold above and gets two energy drinks here; the empty list
    // of zg50 adds nothing.
    for (const { type, count } of this.bought.bonus) this.player.belongings.add(type, count);
  }
}

/** What players have paid real money for, or are about to. */
export class Payments {
  readonly #payments = new Map<string, Payment>();
  /** By the transaction at the phone's store. */
  readonly #verified = new Map<string, Payment>();
  /** By the token that opens the payment page. */
  readonly #pages = new Map<string, Payment>();

  payment(id: string): Payment {
    const payment = this.#payments.get(id);
    if (!payment) throw new Refusal(said("Payment failed or not completed correctly"));
    return payment;
  }

  /** One purchase is one payment, however often the phone tells of it. */
  verify(player: Player, transaction: string, packageId: string): Payment {
    // A known transaction gives back its first payment, whatever player and package come with it
    // this time. An unknown package is refused before the transaction is remembered.
    const payment = this.#verified.get(transaction) ?? this.#begin(player, packageId);
    this.#verified.set(transaction, payment);
    return payment;
  }

  /** Gives the token of a payment page. */
  openPage(player: Player, packageId: string): { token: string; payment: Payment } {
    const token = randomBytes(18).toString("base64url");
    const payment = this.#begin(player, packageId);
    this.#pages.set(token, payment);
    return { token, payment };
  }

  onPage(token: string): Payment | undefined {
    return this.#pages.get(token);
  }

  #begin(player: Player, packageId: string): Payment {
    const bought = packages.find(({ id }) => id === packageId);
    if (!bought) throw new Refusal(said("Nobody sells this now"));
    // Ids count up from "1" and stay unique only while no payment leaves the map: after a removal,
    // size + 1 could be an id in use, and the new payment would replace the old one.
    const payment = new Payment(String(this.#payments.size + 1), player, bought);
    this.#payments.set(payment.id, payment);
    return payment;
  }
}
