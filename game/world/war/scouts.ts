import type { Side } from "../../../client/scripts/requests/replies/takeovers";
import type { Player } from "../player";
import type { Price } from "../purse";
import type { Post } from "./posts";
import type { Round } from "./round";

export const scoutPrice: Price = { currency: "zd", amount: 25 };

/** How many clones of each side stood at a post when somebody looked. */
interface Sight extends Readonly<Record<Side, number>> {
  /** In milliseconds since 1970. */
  readonly time: number;
}

/** What players have paid to see of the posts of a war. */
export class Scouts {
  readonly #sights = new Map<Player, Map<Post, Sight>>();

  latest(player: Player, post: Post): Sight | undefined {
    return this.#sights.get(player)?.get(post);
  }

  look(player: Player, round: Round, post: Post): Sight {
    player.pay(scoutPrice);
    const clonesOf = (side: Side) =>
      round.squadsAt(post, side).reduce((sum, { count }) => sum + count, 0);
    const sight = {
      assailants: clonesOf("assailants"),
      defenders: clonesOf("defenders"),
      time: player.world.now(),
    };
    this.#sights.set(player, new Map(this.#sights.get(player)).set(post, sight));
    return sight;
  }
}
