import { said } from "../words/said";
import type { Gift } from "./gifts";
import type { Player } from "./player";
import { Refusal } from "./refusal";

/** What is printed on leaflets, and what it is good for. */
const codes: Readonly<Record<string, readonly Gift[]>> = {
  "BLACK-CAT": [
    { kind: "zg", amount: 10 },
    { kind: "drink", amount: 2 },
  ],
  "NIGHT-TRAM": [{ kind: "zd", amount: 12_500 }],
};

/** Each code works once for each player. */
export class GiftCodes {
  readonly #used = new Map<string, Set<Player>>();

  redeem(player: Player, typed: string): readonly Gift[] {
    const code = typed.trim().toUpperCase();
    const gifts = codes[code];
    if (!gifts) throw new Refusal(said("Code not exist"));
    const users = this.#used.get(code) ?? new Set();
    if (users.has(player)) throw new Refusal(said("You already activated this code"));
    this.#used.set(code, users.add(player));
    for (const gift of gifts) player.receive(gift);
    return gifts;
  }
}
