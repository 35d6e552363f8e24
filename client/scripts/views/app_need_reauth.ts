/*
 * Draws the notice of a login elsewhere, with reconnecting offered and no time given.
 */
import { stopped } from "../templates/stopped";
import { StoppedView } from "./stopped-view";

export default class AppNeedReauthView extends StoppedView {
  protected template() {
    return stopped({
      title: "You are logged in from another device",
      text: "To login from that device, then reconnect.",
      reconnects: true,
    });
  }
}
