import { SuggestionListView } from "./suggestions/suggestion-list-view";

/** What players have suggested last. */
export default class SuggestionsView extends SuggestionListView {
  protected readonly suggestions = "suggestions.newSuggestions";
}
