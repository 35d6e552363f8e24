/*
 * Fills the feed with the pages that news.latest brings.
 */
import { FeedView } from "./feed-view";

export default class LatestNews extends FeedView {
  protected readonly feed = "news.latest";
}
