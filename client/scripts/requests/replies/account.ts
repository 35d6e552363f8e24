import { byKey, flag, list, number, record, text, type Value } from "../read";

export const email = record({ email: text });

/** What a change costs; 0 the first time. */
const price = record({ price: number, currency: text });
export type ChangePrice = Value<typeof price>;

export const usernamePrice = record({ new_username: price });
export const avatarPrice = record({ avatar: price });

export const notificationSettings = record({
  types: list(record({ type: text, title: text, isActive: flag })),
});
export type NotificationSettings = Value<typeof notificationSettings>;

/** The names of the languages by their codes. */
export const languages = record({ languages: byKey(text), locale: text });
export type Languages = Value<typeof languages>;

/** Accounts at social networks by which the player can sign in, too. */
export const linkedAccounts = record({
  accounts: list(record({ type: text, user_name: text })),
});
