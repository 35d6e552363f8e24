/*
 * Draws the stopped screen without a time or a way to reconnect.
 */
import { stopped } from "../templates/stopped";
import { StoppedView } from "./stopped-view";

export default class OldVersionView extends StoppedView {
  protected template() {
    return stopped({ title: "Old client version", text: "Update client and come back" });
  }
}
