import type { RequestDescription } from "./contract";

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
    invalidate: [
      "suggestions.newSuggestions",
      "suggestions.mySuggestions",
      "suggestions.popularSuggestions",
    ],
  },
  "suggestions.addComment": {
    url: "/suggestions/add_comment.json",
    method: "POST",
    data: {
      "data[SuggestionComment][suggestion_id]": "suggestionId",
      "data[SuggestionComment][body]": "message",
    },
    required: ["suggestionId", "message"],
    invalidate: [
      "suggestions.newSuggestions",
      "suggestions.mySuggestions",
      "suggestions.popularSuggestions",
    ],
  },
  "suggestions.comment.edit": {
    url: "/suggestions/edit_comment/{commentId}.json",
    required: ["commentId"],
  },
  "suggestions.comment.delete": {
    url: "/suggestions/delete_comment/{commentId}.json",
    method: "POST",
    required: ["commentId"],
    invalidate: [
      "suggestions.newSuggestions",
      "suggestions.mySuggestions",
      "suggestions.popularSuggestions",
    ],
  },
  "suggestions.comment.update": {
    url: "/suggestions/edit_comment/{commentId}.json",
    method: "POST",
    data: { "data[SuggestionComment][body]": "body" },
    required: ["commentId", "body"],
    invalidate: [
      "suggestions.newSuggestions",
      "suggestions.mySuggestions",
      "suggestions.popularSuggestions",
    ],
  },
  "suggestions.addLike": {
    url: "/suggestions/like.json",
    method: "POST",
    data: { "data[Suggestion][id]": "suggestionId" },
    required: ["suggestionId"],
    invalidate: [
      "suggestions.newSuggestions",
      "suggestions.mySuggestions",
      "suggestions.popularSuggestions",
      "suggestions.post",
    ],
  },
  "suggestions.addDislike": {
    url: "/suggestions/dislike.json",
    method: "POST",
    data: { "data[Suggestion][id]": "suggestionId" },
    required: ["suggestionId"],
    invalidate: [
      "suggestions.newSuggestions",
      "suggestions.mySuggestions",
      "suggestions.popularSuggestions",
      "suggestions.post",
    ],
  },
} as const satisfies Record<string, RequestDescription>;
