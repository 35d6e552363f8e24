/*
 * Joins a paged list of articles to its template and tools. Subclasses name only the request;
 * PagedList asks for the pages, and the first page also tells whether the player may write and has
 * a newspaper.
 */
import { feed } from "../../templates/news/feed";
import { newsTools } from "../../templates/news/news-tools";
import type { Content } from "../../templates/parts/content";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";

type Feed =
  "news.userSubscriptions" | "news.latest" | "news.recommendations" | "news.userNewspaper";

/** The base of the lists of articles; each names the request that brings its pages. */
export abstract class FeedView extends ListView {
  override title = "News";
  protected abstract readonly feed: Feed;
  protected readonly list = new PagedList(this, {
    // Reads the feed when a page is asked for: subclasses set that field only after this one is
    // initialised.
    request: (page) => ({ pointer: this.feed, page }),
    items: ({ newspaperPosts }) => newspaperPosts,
  });

  protected template(): Content {
    return feed(this.id, this.list);
  }

  protected override tools() {
    return newsTools({ canWrite: this.canWrite, hasNewspaper: this.hasNewspaper });
  }

  protected get canWrite(): boolean {
    // Before the first page arrives the level counts as 0, so nobody can write yet.
    const { currentLevel = 0 } = this.list.first ?? {};
    return (
      currentLevel > 0 && this.app.levelAccessConfig.isAvailable(currentLevel, "NewspaperCreate")
    );
  }

  protected get hasNewspaper(): boolean {
    // When the reply lacks has_newspaper, the presence of a newspaper decides.
    const { newspaper, has_newspaper = newspaper !== undefined } = this.list.first ?? {};
    return has_newspaper;
  }
}
