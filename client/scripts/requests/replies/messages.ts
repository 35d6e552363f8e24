import { flag, list, number, record, text, type Value } from "../read";

/** A conversation and the latest message of it. */
const dialog = record({
  Receiver: record({ id: number, username: text, avatar: text, has_profile: flag }),
  0: record({
    last_message_body: text,
    /** In seconds since 1970. */
    last_message_timestamp: number,
    /** "sent" when the player has written it. */
    last_message_status: text,
    last_message_isNew: flag,
    userOnline: flag,
  }),
});
export type Dialog = Value<typeof dialog>;

export const dialogs = record({
  totalNewMessageCount: number,
  messages: list(dialog),
  user: record({ User: record({ avatar: text }) }),
});
export type Dialogs = Value<typeof dialogs>;

const message = record({
  User: record({ id: number, username: text, avatar: text, has_profile: flag, isOnline: flag }),
  Body: record({ body: text, created: number }),
});
export type Message = Value<typeof message>;

/** One page; the latest message comes first. */
export const conversation = record({
  receiver: record({ User: record({ username: text }) }),
  paging: record({ Message: record({ nextPage: flag, prevPage: flag }) }),
  messages: list(message),
});
export type Conversation = Value<typeof conversation>;
