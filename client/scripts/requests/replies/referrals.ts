import { flag, list, maybe, number, optional, record, text, type Value } from "../read";

const invitation = record({
  url: text,
  title: text,
  description: text,
  /** A picture's address. */
  image: text,
});

/** What a player shares so that others join. */
export const shareData = record({ code: text, share: maybe(invitation) });
export type ShareData = Value<typeof shareData>;

const referral = record({
  id: number,
  username: text,
  avatar: optional(text),
  online: flag,
  level: optional(number),
  /** The social network through which they have come, by its number; 0 without one. */
  provider: optional(number),
  /** When they last did something, in Unix seconds. */
  updated: optional(number),
});
/** Somebody who has joined because the player has invited them. */
export type Referral = Value<typeof referral>;

export const referrals = record({ users: list(referral) });
