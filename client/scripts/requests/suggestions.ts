/*
 * Describes the requests around players' suggestions: paged lists, a single post, and the writing,
 * commenting and rating that change them. The three lists share one reader because their pages
 * have one shape. Whatever changes a suggestion or a comment invalidates all the views in `lists`
 * together, so that none of them goes on showing the old state.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/suggestions"));

/**
 * Every view that shows suggestions, the single post included. One new comment or like may appear
 * in several of them, so the changing requests below share this array instead of naming views one
 * by one. A further view that shows suggestions belongs here as well.
 */
const lists = [
  "suggestions.newSuggestions",
  "suggestions.mySuggestions",
  "suggestions.popularSuggestions",
  "suggestions.post",
] as const;

/**
 * `suggestions.comment.edit` and `suggestions.comment.update` use the same address and differ by
 * method: the first fetches the player's own comment and leaves `lists` alone, the second posts
 * the new `body` and invalidates them. Requests without a `reply`, such as the likes, give back
 * what `readReply` makes of the answer.
 */
export const suggestions = {
  "suggestions.newSuggestions": {
    url: "/suggestions/new_suggestions/page:{page}.json",
    cache: false,
    reply: replies("suggestionPage"),
  },
  "suggestions.mySuggestions": {
    url: "/suggestions/my_suggestions/page:{page}.json",
    cache: false,
    reply: replies("suggestionPage"),
  },
  "suggestions.popularSuggestions": {
    url: "/suggestions/popular_suggestions/page:{page}.json",
    cache: false,
    reply: replies("suggestionPage"),
  },
  "suggestions.post": {
    url: "/suggestions/view/{suggestionId}.json",
    cache: false,
    reply: replies("suggestionPost"),
  },
  "suggestions.createSuggestion": {
    url: "/suggestions/add_suggestion.json",
    method: "POST",
    data: { "data[Suggestion][title]": "title", "data[Suggestion][description]": "description" },
    invalidate: lists,
    reply: replies("created"),
  },
  "suggestions.addComment": {
    url: "/suggestions/add_comment.json",
    method: "POST",
    data: {
      "data[SuggestionComment][suggestion_id]": "suggestionId",
      "data[SuggestionComment][body]": "message",
    },
    required: ["suggestionId", "message"],
    invalidate: lists,
    showLoader: false,
  },
  "suggestions.comment.edit": {
    url: "/suggestions/edit_comment/{commentId}.json",
    required: ["commentId"],
    reply: replies("ownComment"),
  },
  "suggestions.comment.delete": {
    url: "/suggestions/delete_comment/{commentId}.json",
    method: "POST",
    required: ["commentId"],
    invalidate: lists,
  },
  "suggestions.comment.update": {
    url: "/suggestions/edit_comment/{commentId}.json",
    method: "POST",
    data: { "data[SuggestionComment][body]": "body" },
    required: ["commentId", "body"],
    invalidate: lists,
  },
  "suggestions.addLike": {
    url: "/suggestions/like.json",
    method: "POST",
    data: { "data[Suggestion][id]": "suggestionId" },
    required: ["suggestionId"],
    invalidate: lists,
  },
  "suggestions.addDislike": {
    url: "/suggestions/dislike.json",
    method: "POST",
    data: { "data[Suggestion][id]": "suggestionId" },
    required: ["suggestionId"],
    invalidate: lists,
  },
} as const satisfies Record<string, RequestDescription>;
