/*
 * Supplies only the request name; paging and drawing are inherited.
 */
import { SuggestionListView } from "./suggestion-list-view";

export default class PopularSuggestionsView extends SuggestionListView {
  protected readonly suggestions = "suggestions.popularSuggestions";
}
