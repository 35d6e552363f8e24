import type { Side } from "../../../client/scripts/requests/replies/takeovers";
import type { fightValues } from "../combat/fighter";
import type { Player } from "../player";
import type { Post } from "./posts";
import type { Tactics } from "./tactics";

export type FightValues = ReturnType<typeof fightValues>;

/** Clones or partisans who fight together for a post. */
export interface Squad {
  readonly side: Side;
  readonly post: Post;
  readonly count: number;
  /** How each of them fights. */
  readonly values: FightValues;
  readonly tactics: Tactics;
  /** Whose clones they are; partisans belong to nobody. */
  readonly owner: Player | undefined;
}
