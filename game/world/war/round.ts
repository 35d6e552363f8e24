import type { Side } from "../../../client/scripts/requests/replies/takeovers";
import type { Said } from "../../words/said";
import type { Post } from "./posts";
import type { Squad } from "./squad";

/** How the fight for a post has ended. */
export interface PostResult {
  readonly post: Post;
  readonly winner: Side;
  readonly log: readonly LogLine[];
  readonly clones: readonly Veteran[];
}

/** A clone after its fight. */
interface Veteran {
  readonly squad: Squad;
  /** The damage that it has done. */
  readonly dealt: number;
  readonly isDown: boolean;
}

interface LogLine {
  readonly side: Side;
  readonly type: "move" | "attack" | "use" | "die";
  readonly message: Said;
}

/** A round of a war: both sides send clones to the posts, which then fight. */
export class Round {
  readonly id: number;
  /** Among those of its war, from 0. */
  readonly index: number;
  /** When the clones fight, in milliseconds since 1970. */
  readonly fightAt: number;
  /** Until the clones fight, more can come. */
  isOpen = true;
  squads: readonly Squad[] = [];
  results: readonly PostResult[] = [];
  /** Who held each post after it. */
  holders: readonly (Side | undefined)[] = [];

  constructor(id: number, index: number, fightAt: number) {
    this.id = id;
    this.index = index;
    this.fightAt = fightAt;
  }

  get clones(): readonly Veteran[] {
    return this.results.flatMap(({ clones }) => clones);
  }

  squadsAt(post: Post, side?: Side): readonly Squad[] {
    return this.squads.filter((squad) => squad.post === post && (!side || squad.side === side));
  }
}
