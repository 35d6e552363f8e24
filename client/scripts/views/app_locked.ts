/*
 * Draws the maintenance notice, and on a reauth triggers an app-wide event before the inherited
 * steps run.
 */
import { stopped } from "../templates/stopped";
import { StoppedView } from "./stopped-view";

export default class AppLockedView extends StoppedView {
  protected template() {
    return stopped({ title: "Server maintenance mode", time: this.time, reconnects: true });
  }

  override reauth() {
    this.app.vent.trigger("app:locked:reauth");
    super.reauth();
  }
}
