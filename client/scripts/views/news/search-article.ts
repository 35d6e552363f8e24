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

  /** None before the first search. */
  #found: readonly FoundPost[] = [];

  protected template() {
    return searchArticle({ found: this.#found, busy: this.busy });
  }

  async search(tap: Tap) {
    const title = typedIn(tap, "title");
    if (!title) return;
    const reply = await this.send("news.postSearch", { title }, { busy: "js-find" });
    this.#found = reply?.newspaperPosts ?? [];
    this.render();
  }
}
