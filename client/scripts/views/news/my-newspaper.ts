/*
 * Shows the player's own articles, with a gate built from their level.
 */
import { myNewspaper } from "../../templates/news/my-newspaper";
import { gateTo } from "../components/gate";
import { FeedView } from "./feed-view";

/** The player's own newspaper, or the way to one. */
export default class MyNewspaper extends FeedView {
  override title = "My newspaper";
  protected readonly feed = "news.userNewspaper";

  protected override template() {
    const { list } = this;
    // Counts as level 0 until the first page is there.
    const level = list.first?.currentLevel ?? 0;
    return myNewspaper({ list, gate: gateTo(this.app, "NewspaperCreate", level) });
  }
}
