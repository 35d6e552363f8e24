/*
 * Draws a poll screen from a template without data or events.
 */
import { poll } from "../../templates/media-center/poll";
import { QMItemView } from "../base/item-view";

export default class PollView extends QMItemView {
  override title = "Poll";

  protected template() {
    return poll();
  }
}
