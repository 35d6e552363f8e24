import type { RequestDescription } from "./contract";

const lists = [
  "suggestions.newSuggestions",
  "suggestions.mySuggestions",
  "suggestions.popularSuggestions",
] as const;

export const suggestions = {
  "suggestions.newSuggestions": {
    url: "/suggestions/new_suggestions/page:{page}.json",
    cache: false,
  },
  "suggestions.mySuggestions": {
    url: "/suggestions/my_suggestions/page:{page}.json",
    cache: false,
  },
  "suggestions.popularSuggestions": {
    url: "/suggestions/popular_suggestions/page:{page}.json",
    cache: false,
  },
  "suggestions.post": {
    url: "/suggestions/view/{suggestionId}.json",
    cache: false,
    invalidate: [],
  },
  "suggestions.createSuggestion": {
    url: "/suggestions/add_suggestion.json",
    method: "POST",
    data: { "data[Suggestion][title]": "title", "data[Suggestion][description]": "description" },
    invalidate: lists,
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
  },
  "suggestions.comment.edit": {
    url: "/suggestions/edit_comment/{commentId}.json",
    required: ["commentId"],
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
    invalidate: [...lists, "suggestions.post"],
  },
  "suggestions.addDislike": {
    url: "/suggestions/dislike.json",
    method: "POST",
    data: { "data[Suggestion][id]": "suggestionId" },
    required: ["suggestionId"],
    invalidate: [...lists, "suggestions.post"],
  },
} as const satisfies Record<string, RequestDescription>;
