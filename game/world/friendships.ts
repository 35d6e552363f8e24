/*
 * Keeps the friendships of a whole world in one list, where an open request and a friendship are
 * the same kind of record, told apart by isAccepted. A request enters through ask and is settled
 * by accept, reject or revoke, while end removes a friendship. Whoever was asked is then notified
 * of the new number of open requests, so the list has to change first. Townspeople answer by
 * themselves, through the calendar.
 */
import { said } from "../words/said";
import type { Player } from "./player";
import { Refusal } from "./refusal";
import type { World } from "./world";

interface Friendship {
  /**
   * Who asked whom matters while the request is open: the asked player accepts or rejects, the
   * asking one revokes. Once accepted, either side may end it.
   */
  readonly asked: Player;
  readonly asking: Player;
  isAccepted: boolean;
}

const second = 1000;

/**
 * Takes the friend, not the player who reads the message.
 */
export const areFriends = ({ name: user }: Player) =>
  said("PERSONAL_YOU_AND_{{user}}_NOW_FRIENDS", { user });

/** Who is whose friend, and who would like to be. */
export class Friendships {
  readonly #world: World;
  #all: readonly Friendship[] = [];

  constructor(world: World) {
    this.#world = world;
  }

  friendsOf(player: Player): readonly Player[] {
    return this.#of(player)
      .filter(({ isAccepted }) => isAccepted)
      .map(({ asked, asking }) => (asked === player ? asking : asked));
  }

  /** Those that wait for an answer, from the player and to the player. */
  requestsOf(player: Player): readonly Friendship[] {
    return this.#of(player).filter(({ isAccepted }) => !isAccepted);
  }

  requestsTo(player: Player): readonly Friendship[] {
    return this.requestsOf(player).filter(({ asked }) => asked === player);
  }

  between(one: Player, other: Player): Friendship | undefined {
    return this.#all.find(
      ({ asked, asking }) =>
        (asked === one && asking === other) || (asked === other && asking === one),
    );
  }

  ask(asking: Player, asked: Player): void {
    if (asking === asked) throw new Refusal("You are your own best friend already");
    const known = this.between(asking, asked);
    if (known?.isAccepted) throw new Refusal(areFriends(asked));
    if (known?.asking === asking) throw new Refusal(said("FRIENDS_REQUEST_EXISTS"));
    // The other side has asked already, so asking back means yes. This also keeps a pair from
    // having two records.
    if (known) {
      this.accept(asking, asked);
      return;
    }
    this.#all = [...this.#all, { asking, asked, isAccepted: false }];
    this.#tellCount(asked);
    if (this.#world.townspeople.includes(asked)) this.#answerLater(asking, asked);
  }

  accept(player: Player, asking: Player): void {
    this.#requestTo(player, asking).isAccepted = true;
    this.#tellCount(player);
    for (const [one, other] of [
      [player, asking],
      [asking, player],
    ] as const)
      one.news.tell("personal_became_friends", areFriends(other));
  }

  reject(player: Player, asking: Player): void {
    this.#forget(this.#requestTo(player, asking));
    this.#tellCount(player);
  }

  revoke(player: Player, asked: Player): void {
    // Here the player is the one who asked, so the two change places in the lookup.
    this.#forget(this.#requestTo(asked, player));
    this.#tellCount(asked);
  }

  end(player: Player, friend: Player): void {
    const friendship = this.between(player, friend);
    if (!friendship?.isAccepted) throw new Refusal("You are not friends anymore");
    this.#forget(friendship);
  }

  #of(player: Player): readonly Friendship[] {
    return this.#all.filter(({ asked, asking }) => asked === player || asking === player);
  }

  #requestTo(asked: Player, asking: Player): Friendship {
    const request = this.requestsTo(asked).find((one) => one.asking === asking);
    if (!request) throw new Refusal("This request has been answered or withdrawn");
    return request;
  }

  #forget(friendship: Friendship): void {
    this.#all = this.#all.filter((one) => one !== friendship);
  }

  /** Nobody who lives here befriends everybody: two of three say yes. */
  #answerLater(asking: Player, asked: Player): void {
    const { calendar, luck, now } = this.#world;
    // With luck() at 0.5 the answer comes after 15 + 15 = 30 seconds.
    calendar.at(now() + (15 + 30 * luck()) * second, () => {
      // The request may have been revoked meanwhile; accept and reject would then throw a Refusal
      // in the middle of the calendar's callback.
      if (!this.requestsTo(asked).some((one) => one.asking === asking)) return;
      if (luck() < 2 / 3) this.accept(asked, asking);
      else this.reject(asked, asking);
    });
  }

  /**
   * Sends the full count instead of a difference, which is why callers change the list before they
   * call this.
   */
  #tellCount(player: Player): void {
    const data = { body: { value: this.requestsTo(player).length } };
    player.notify({ type: "User.Friends.RequestCount.update", data });
  }
}
