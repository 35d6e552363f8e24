import { flag, number, record, text, type Value } from "../read";

/** What every comment has, be it on an article, a suggestion or a bill; each adds its time. */
export const commentFields = { id: number, user_id: number, body: text, censored: flag };

/** Of the player who has written it; each adds where they live. */
export const authorFields = { avatar: text, username: text };

const comment = record({ ...commentFields, User: record(authorFields) });
export type Comment = Value<typeof comment>;
