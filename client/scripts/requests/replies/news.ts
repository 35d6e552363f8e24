import { paged } from "../contract";
import { flag, list, maybe, number, optional, record, text, type Value } from "../read";
import { authorFields, commentFields } from "./comments";

/** What a list tells of a post. */
const listed = {
  id: number,
  title: text,
  /** In seconds since 1970. */
  created: number,
  likes: number,
};

const newspaperName = record({ slug: text, name: text });

const post = record({
  Newspaper: newspaperName,
  NewspaperPost: record({ ...listed, newspaper_post_comment_count: number }),
});
export type ListedPost = Value<typeof post>;

const ownNewspaper = record({ name: text, newspaper_subscription_count: number });

/** One page of the posts of many newspapers, or of the player's own. */
export const feedPage = record({
  ...paged,
  newspaperPosts: list(post),
  /** The player's level. */
  currentLevel: number,
  unread_subscriptions_count: number,
  unread_recomendations_count: number,
  has_newspaper: optional(flag),
  /** The player's own one, which only its own pages tell. */
  newspaper: maybe(ownNewspaper),
});
export type FeedPage = Value<typeof feedPage>;

const foundPost = record({
  Newspaper: newspaperName,
  NewspaperPost: record(listed),
  /** Only their number matters. */
  NewspaperPostComment: list(record({})),
});
export type FoundPost = Value<typeof foundPost>;

export const foundPosts = record({ newspaperPosts: list(foundPost) });

export const newspaper = record({
  newspaper: record({
    id: number,
    name: text,
    slug: text,
    newspaper_subscription_count: number,
    /** It belongs to the game's administration, and nobody can unsubscribe. */
    admin_paper: flag,
  }),
  /** The id of the player's subscription. */
  user_subscribed: optional(number),
  owner: flag,
  newspaperPosts: list(
    record({ NewspaperPost: record({ ...listed, comments_number: number, unreaded: number }) }),
  ),
});
export type NewspaperPage = Value<typeof newspaper>;

/** What is taken from a donation, in percent. */
const donateTax = record({ city_tax: number, comission: number });
export type DonateTax = Value<typeof donateTax>;

const comment = record({
  ...commentFields,
  updated_string: text,
  User: record({ ...authorFields, city: text }),
});

export const article = record({
  Newspaper: record({
    name: text,
    slug: text,
    user_id: number,
    User: record({ id: number, username: text }),
  }),
  NewspaperPost: record({
    title: text,
    /** As its author wrote it, where the server tells. */
    body: optional(text),
    /** With markup that the server has made of it. */
    parsed_body: text,
    tags: text,
    created_string: text,
    likes: number,
    newspaper_post_comment_count: number,
  }),
  NewspaperPostComment: list(comment),
  user_likes: flag,
  userId: number,
  currentLevel: number,
  donate_tax: donateTax,
});
export type Article = Value<typeof article>;

export const translation = record({ title: text, body: text });

export const ownComment = record({
  comment: record({ NewspaperPostComment: record({ body: text }) }),
});

export const openPrice = record({ open_newspaper: record({ dadizuro: number }) });
