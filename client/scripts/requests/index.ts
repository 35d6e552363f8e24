import type { Options, ReplyTo } from "./contract";
import { work } from "./work";

/** Every request of the game server by its pointer, the dotted name that screens call it by. */
export const requests = { ...work };

export type Pointer = keyof typeof requests;

export type OptionsOf<P extends Pointer> = Options<(typeof requests)[P]>;

export type ReplyOf<P extends Pointer> = ReplyTo<(typeof requests)[P]>;
