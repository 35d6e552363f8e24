import type { Pointer, ReplyOf } from "../../client/scripts/requests";
import type { ReceivedOptions } from "../http/match";
import type { Received } from "../http/read-form";
import { type Said, said } from "../words/said";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";

/** Whoever sends a request, signed in or not. */
export interface Visitor {
  readonly world: World;
  /** Whose session it is; refused to visitors without one. */
  readonly player: Player;
  /** The language that they read, as far as that is known. */
  readonly locale: string | undefined;
  /** Whether the client is of the version that the game goes with. */
  readonly isUpToDate: boolean;
  signIn(player: Player): void;
  signOut(): void;
}

/** What has to wait for somebody else is answered later. */
type Answer<P extends Pointer, Caller, R> = (
  options: ReceivedOptions<P>,
  caller: Caller,
) => R | Promise<R>;

/** What a reply tells the player is not in anybody's language yet. */
type Unworded<R> = {
  readonly [Name in keyof R]: Name extends "setFlash" ? ReturnType<typeof told>[Name] : R[Name];
};

/** Answers to what only players who have signed in may ask. */
export type Answers = {
  readonly [P in Pointer]?: Answer<P, Player, Unworded<ReplyOf<P>>>;
};

/** Answers to what anyone may ask. */
export type OpenAnswers = { readonly [P in Pointer]?: Answer<P, Visitor, ReplyOf<P>> };

export const text = (option: Received | undefined): string =>
  typeof option === "string" ? option : "";

/** The plain name of a file, whatever address it came with: readers' browsers will ask for this file. */
export const fileName = (option: Received | undefined): string =>
  text(option).replace(/^(.*[^\w.-])?\.*/s, "");

/** A whole number from 0 up, such as an id or an amount; all else is refused. */
export function whole(option: Received | undefined): number {
  const digits = text(option);
  if (!/^\d{1,9}$/.test(digits)) throw new Refusal(said("DONATE_FILL_PRICE"));
  return Number(digits);
}

/** An amount of money to the cent; all else is refused. */
export function money(option: Received | undefined): number {
  const digits = text(option);
  if (!/^(\d{1,9}(\.\d{0,2})?|\.\d{1,2})$/.test(digits))
    throw new Refusal(said("DONATE_FILL_PRICE"));
  return Number(digits);
}

/** A reply that only tells the player something. */
export const told = (msg: Said) => ({ setFlash: [{ msg }] });

/** The client gets times in seconds, while the world counts milliseconds. */
export const inSeconds = (time: number): number => Math.floor(time / 1000);
