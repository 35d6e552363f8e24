/*
 * Keeps the comments on subjects of one kind in a single list, and refuses to add, change or
 * delete one while the check given to the constructor says that its subject is closed. Changing
 * and deleting first go through ownOf, so authorship is settled before openness. Reading with on
 * needs neither.
 */
import { said } from "../words/said";
import type { Player } from "./player";
import { Refusal } from "./refusal";
import type { World } from "./world";

export interface Comment<Subject> {
  readonly id: number;
  readonly subject: Subject;
  readonly author: Player;
  text: string;
  /** When it was last changed, in milliseconds since 1970. */
  time: number;
}

const longest = 2000;

/**
 * Spaces alone count as empty, yet they do count towards the length: 2000 characters pass, 2001
 * are refused.
 */
function demandText(text: string): void {
  if (!text.trim()) throw new Refusal(said("Comment cannot be empty"));
  if (text.length > longest)
    throw new Refusal(said("At most {count} letters, please", { count: longest }));
}

/** What players say about things, such as articles. */
export class Discussion<Subject> {
  /** Hears of each new comment. */
  onSaid: (comment: Comment<Subject>) => void = () => {};

  readonly #world: World;
  readonly #isOpen: (subject: Subject) => boolean;
  /** The earliest first. */
  #all: readonly Comment<Subject>[] = [];
  #lastId = 0;

  constructor(world: World, isOpen: (subject: Subject) => boolean = () => true) {
    this.#world = world;
    this.#isOpen = isOpen;
  }

  on(subject: Subject): readonly Comment<Subject>[] {
    return this.#all.filter((comment) => comment.subject === subject);
  }

  say(author: Player, subject: Subject, text: string, time = this.#world.now()): void {
    this.#demandOpen(subject);
    demandText(text);
    // The counter only rises, so the id of a deleted comment is not given out again.
    this.#lastId += 1;
    const comment = { id: this.#lastId, subject, author, text, time };
    this.#all = [...this.#all, comment];
    this.onSaid(comment);
  }

  /** Only its author may change or delete a comment. */
  ownOf(player: Player, id: number): Comment<Subject> {
    const comment = this.#all.find((one) => one.id === id);
    // An unknown id leaves undefined here, which is no player, so it is refused in the same words
    // as somebody else's comment.
    if (comment?.author !== player) throw new Refusal(said("CITY_HALL_NOT_RULES_FOR_EDIT"));
    return comment;
  }

  change(player: Player, id: number, text: string): void {
    const comment = this.ownOf(player, id);
    this.#demandOpen(comment.subject);
    demandText(text);
    // The object itself changes, so lists that on gave out earlier show the new text too.
    comment.text = text;
    comment.time = this.#world.now();
  }

  delete(player: Player, id: number): void {
    const comment = this.ownOf(player, id);
    this.#demandOpen(comment.subject);
    this.#all = this.#all.filter((one) => one !== comment);
  }

  #demandOpen(subject: Subject): void {
    if (!this.#isOpen(subject)) throw new Refusal(said("CITY_HALL_NOT_RULES_FOR_EDIT"));
  }
}
