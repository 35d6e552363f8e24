import type { Pointer, ReplyOf } from "../../client/scripts/requests";
import type { ReceivedOptions } from "../http/match";
import type { Received } from "../http/read-form";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";

/** Whoever sends a request, signed in or not. */
export interface Visitor {
  readonly world: World;
  /** Whose session it is; refused to visitors without one. */
  readonly player: Player;
  /** Whether the client is of the version that the game goes with. */
  readonly isUpToDate: boolean;
  signIn(player: Player): void;
  signOut(): void;
}

/** What has to wait for somebody else is answered later. */
type AnswersTo<Caller> = {
  readonly [P in Pointer]?: (
    options: ReceivedOptions<P>,
    caller: Caller,
  ) => ReplyOf<P> | Promise<ReplyOf<P>>;
};

/** Answers to what only players who have signed in may ask. */
export type Answers = AnswersTo<Player>;

/** Answers to what anyone may ask. */
export type OpenAnswers = AnswersTo<Visitor>;

export const text = (option: Received | undefined): string =>
  typeof option === "string" ? option : "";

/** A whole number from 0 up, such as an id or an amount; all else is refused. */
export function whole(option: Received | undefined): number {
  const digits = text(option);
  if (!/^\d{1,9}$/.test(digits)) throw new Refusal("Something went wrong");
  return Number(digits);
}

/** An amount of money to the cent; all else is refused. */
export function money(option: Received | undefined): number {
  const digits = text(option);
  if (!/^(\d{1,9}(\.\d{0,2})?|\.\d{1,2})$/.test(digits)) throw new Refusal("Something went wrong");
  return Number(digits);
}

/** A reply that only tells the player something. */
export const told = (msg: string) => ({ setFlash: [{ msg }] });

/** The client gets times in seconds, while the world counts milliseconds. */
export const inSeconds = (time: number): number => Math.floor(time / 1000);
