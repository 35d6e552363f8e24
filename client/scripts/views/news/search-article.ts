/*
 * Looks up articles by a title from a submitted form and shows the result in the same view. Two
 * fields carry the state from `search` to the template: what was found last, and whether a request
 * is under way.
 */
import type { FoundPost } from "../../requests/replies/news";
import { searchArticle } from "../../templates/news/search-article";
import { typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** Finds articles by their titles. */
export default class SearchArticle extends QMItemView {
  override title = "Search articles";
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return { "submit js-search": this.search };
  }

  #found: readonly FoundPost[] | undefined;
  #isSearching = false;

  protected template() {
    return searchArticle({ found: this.#found, isSearching: this.#isSearching });
  }

  async search(tap: Tap) {
    const title = typedIn(tap, "title");
    if (!title) return;
    this.#isSearching = true;
    const reply = await this.send("news.postSearch", { title });
    this.#isSearching = false;
    // A failed request puts `undefined` here, as before the first search, so an earlier result
    // doesn't stay on show.
    this.#found = reply?.newspaperPosts;
    this.render();
  }
}
