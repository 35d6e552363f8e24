/*
 * Supplies only the request name; `SuggestionListView` does the rest.
 */
import { SuggestionListView } from "./suggestion-list-view";

export default class MySuggestionsView extends SuggestionListView {
  protected readonly suggestions = "suggestions.mySuggestions";
}
