import { number, optional, record, text, type Value } from "../read";
import { firstSteps } from "../sign-in";

/** The game server's own token for somebody whom a network knows. */
export const exchanged = record({ token: optional(text) });

export const registered = record({ status: optional(text), token: optional(text) });

/** A network account that belongs to the player's game account now. */
export const linked = record({
  user_id: optional(number),
  userId: optional(number),
  provider: optional(text),
  user_name: optional(text),
  ...firstSteps,
});
export type Linked = Value<typeof linked>;
