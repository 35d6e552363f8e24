import type { Side } from "../../../client/scripts/requests/replies/takeovers";
import type { Fighter } from "../combat/fighter";
import type { Player } from "../player";
import type { Post } from "./posts";
import type { Tactics } from "./tactics";

/** Clones or partisans who fight together for a post. */
export interface Squad {
  readonly side: Side;
  readonly post: Post;
  readonly count: number;
  /** Whom each of them fights like. */
  readonly fighter: Fighter;
  readonly tactics: Tactics;
  /** Whose clones they are; partisans belong to nobody. */
  readonly owner: Player | undefined;
}
