import { said } from "../words/said";
import type { Player } from "./player";
import { Refusal } from "./refusal";
import type { World } from "./world";

export interface Letter {
  readonly from: Player;
  readonly to: Player;
  readonly text: string;
  /** In milliseconds since 1970. */
  readonly time: number;
  isRead: boolean;
}

const longest = 2000;

/** What players have written to each other in private. */
export class Letters {
  /** Hears of each new one. */
  onWritten: (letter: Letter) => void = () => {};

  readonly #world: World;
  /** The latest first. */
  #all: readonly Letter[] = [];
  /** Whoever has hidden a conversation doesn't see it before somebody writes again. */
  readonly #hidden = new Map<Player, Set<Player>>();

  constructor(world: World) {
    this.#world = world;
  }

  between(one: Player, other: Player): readonly Letter[] {
    return this.#all.filter(
      ({ from, to }) => (from === one && to === other) || (from === other && to === one),
    );
  }

  /** The latest letter of each conversation that the player sees. */
  latestOf(player: Player): readonly (readonly [other: Player, letter: Letter])[] {
    const latest = new Map<Player, Letter>();
    for (const letter of this.#all) {
      const { from, to } = letter;
      if (from !== player && to !== player) continue;
      const other = from === player ? to : from;
      if (!latest.has(other)) latest.set(other, letter);
    }
    return [...latest].filter(([other]) => !this.#hidden.get(player)?.has(other));
  }

  unreadOf(player: Player): number {
    return this.#all.filter(({ to, isRead }) => to === player && !isRead).length;
  }

  write(from: Player, to: Player, text: string): void {
    if (from === to) throw new Refusal(said("PRIVATE_MESSAGE_SELECT_RECIPIENT"));
    if (text.length > longest)
      throw new Refusal(said("At most {count} letters, please", { count: longest }));
    const letter = { from, to, text, time: this.#world.now(), isRead: false };
    this.#all = [letter, ...this.#all];
    this.#hidden.get(from)?.delete(to);
    this.#hidden.get(to)?.delete(from);
    this.#tellCount(to);
    this.onWritten(letter);
  }

  /** The player has seen what the other one has written. */
  read(player: Player, other: Player): void {
    const unread = this.between(player, other).filter(({ to, isRead }) => to === player && !isRead);
    for (const letter of unread) letter.isRead = true;
    if (unread.length > 0) this.#tellCount(player);
  }

  hide(player: Player, other: Player): void {
    this.read(player, other);
    this.#hidden.set(player, (this.#hidden.get(player) ?? new Set()).add(other));
  }

  /** For both of them. */
  burn(player: Player, other: Player): void {
    const burnt = this.between(player, other);
    this.#all = this.#all.filter((letter) => !burnt.includes(letter));
    this.#tellCount(player);
    this.#tellCount(other);
  }

  #tellCount(player: Player): void {
    const data = { body: { value: this.unreadOf(player) } };
    player.notify({ type: "User.messages.UnreadCount.update", data });
  }
}
