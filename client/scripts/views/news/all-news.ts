import { FeedView } from "./feed-view";

/** What the game recommends to read. */
export default class AllNews extends FeedView {
  protected readonly feed = "news.recommendations";
}
