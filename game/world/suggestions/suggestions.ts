/*
 * Keeps what players suggest, with the votes and comments on it. New suggestions are checked, put
 * in front of the list and then announced through onMade, which does nothing until somebody sets
 * it. Votes live in each suggestion's own map, and popularity is counted from them whenever it is
 * asked for.
 */
import { said } from "../../words/said";
import { Discussion } from "../discussion";
import { demandLevel } from "../features";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { World } from "../world";

export interface Suggestion {
  readonly id: number;
  readonly author: Player;
  readonly title: string;
  readonly description: string;
  /** In milliseconds since 1970. */
  readonly time: number;
  /** Who is for it and who against. */
  readonly votes: Map<Player, boolean>;
}

export const countVotes = ({ votes }: Suggestion, isFor: boolean): number =>
  [...votes.values()].filter((vote) => vote === isFor).length;

/** What players want the game to become. */
export class Suggestions {
  /** Hears of each new one. */
  onMade: (suggestion: Suggestion) => void = () => {};
  readonly comments: Discussion<Suggestion>;

  readonly #world: World;
  /** The latest first. */
  #all: readonly Suggestion[] = [];

  constructor(world: World) {
    this.#world = world;
    this.comments = new Discussion(world);
  }

  get all(): readonly Suggestion[] {
    return this.#all;
  }

  get popular(): readonly Suggestion[] {
    // Sorts a copy, so the list itself stays latest first, and so do suggestions with equally many
    // votes.
    return this.#all.toSorted((one, other) => countVotes(other, true) - countVotes(one, true));
  }

  suggestion(id: number): Suggestion {
    const suggestion = this.#all.find((one) => one.id === id);
    if (!suggestion) throw new Refusal("This suggestion is gone");
    return suggestion;
  }

  /**
   * A time in the past doesn't change the place in the list, so older suggestions have to be made
   * first.
   */
  make(author: Player, title: string, description: string, time = this.#world.now()): Suggestion {
    demandLevel(author.level, "UserAddSuggestion");
    if (!title.trim()) throw new Refusal(said("SUGGESTIONS_EMPTY_TITLE"));
    if (!description.trim()) throw new Refusal(said("SUGGESTIONS_EMPTY_DESCRIPTION"));
    // Ids stay unique because nothing is ever taken out of the list.
    const id = this.#all.length + 1;
    const suggestion = { id, author, title, description, time, votes: new Map() };
    this.#all = [suggestion, ...this.#all];
    this.onMade(suggestion);
    return suggestion;
  }

  vote(player: Player, id: number, isFor: boolean): void {
    const { votes } = this.suggestion(id);
    // A vote is final: even the same one again is refused.
    if (votes.has(player)) throw new Refusal(said("SUGGESTIONS_ALREADY_VOTED"));
    votes.set(player, isFor);
  }
}
