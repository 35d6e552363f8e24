/*
 * Pages through suggestions and draws them with a gate for adding one. `PagedList` uses `request`
 * to ask for a page and `items` to unpack its reply, marking each suggestion with the player's
 * vote. The template takes level and votes from the first page.
 */
import { suggestionList } from "../../templates/suggestions/suggestion-list";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import { gateTo } from "../components/gate";

type List =
  "suggestions.newSuggestions" | "suggestions.mySuggestions" | "suggestions.popularSuggestions";

/** The base of the lists of suggestions; each names the request that brings its pages. */
export abstract class SuggestionListView extends ListView {
  override title = "Suggestions";
  protected abstract readonly suggestions: List;
  protected readonly list = new PagedList(this, {
    // Must be read inside the arrow: a subclass sets its field only after this initializer has
    // run.
    request: (page) => ({ pointer: this.suggestions, page }),
    items: ({ suggestions, votedIds }) =>
      suggestions.map((one) => ({ ...one, isFor: votedIds[one.Suggestion.id] })),
  });

  protected template() {
    // Without a first page `isOpen` is false and the gate is asked for level 0.
    const { currentLevel, votedIds = {} } = this.list.first ?? {};
    return suggestionList({
      screen: this.id,
      list: this.list,
      votedIds,
      isOpen: currentLevel !== undefined,
      gate: gateTo(this.app, "UserAddSuggestion", currentLevel ?? 0),
    });
  }
}
