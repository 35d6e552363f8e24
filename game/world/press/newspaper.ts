import type { Player } from "../player";

export interface Texts {
  readonly title: string;
  readonly body: string;
  readonly tags: string;
}

export interface Post {
  readonly id: number;
  readonly newspaper: Newspaper;
  texts: Texts;
  /** The same for those who don't speak the language. */
  readonly translation?: Pick<Texts, "title" | "body">;
  /** In milliseconds since 1970. */
  readonly time: number;
  readonly likes: Set<Player>;
  readonly readers: Set<Player>;
}

export interface Newspaper {
  readonly id: number;
  /** Its name in addresses. */
  readonly slug: string;
  name: string;
  readonly owner: Player;
  /** Everybody reads that of the game's administration. */
  readonly isOfficial: boolean;
  readonly subscribers: Set<Player>;
}
