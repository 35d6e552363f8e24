import { FeedView } from "./news/feed-view";

/** What the newspapers write that the player subscribes to. */
export default class MyNews extends FeedView {
  protected readonly feed = "news.userSubscriptions";
}
