/*
 * Reads a page of suggestions, a single one with its comments, and two small replies that carry a
 * comment's body or a new id.
 */
import { paged } from "../contract";
import { byKey, flag, list, maybe, number, optional, record, text, type Value } from "../read";
import { authorFields, commentFields } from "./comments";

/**
 * Spread into the list entry and the full post, so both take the counts under the same names.
 */
const votes = { positive_votes: number, negative_votes: number };

const suggestion = record({
  Suggestion: record({ id: number, title: text, ...votes, comments_count: number }),
  User: record({ username: text }),
});
export type ListedSuggestion = Value<typeof suggestion>;

/**
 * An id without an entry in `votedIds` has no vote, which differs from an entry that is off, a
 * vote against.
 */
export const suggestionPage = record({
  ...paged,
  suggestions: list(suggestion),
  /** For or against, by the ids of those that the player has voted on. */
  votedIds: byKey(flag),
  currentLevel: number,
});

const comment = record({
  ...commentFields,
  /** In seconds since 1970. */
  updated: number,
  User: record({ ...authorFields, city_id: number }),
});

export const suggestionPost = record({
  currentSuggestion: record({
    Suggestion: record({
      title: text,
      description: text,
      /** In seconds since 1970. */
      created: number,
      ...votes,
    }),
    User: record({ id: number, ...authorFields, city: text }),
    SuggestionComment: list(comment),
  }),
  votedInfo: record({ SuggestionVote: maybe(record({ positive: flag })) }),
  userId: number,
});
export type SuggestionPost = Value<typeof suggestionPost>;

export const ownComment = record({
  comment: record({ SuggestionComment: record({ body: text }) }),
});

/**
 * The id may be missing, so callers must handle its absence.
 */
export const created = record({ newSuggestionId: optional(number) });
