import { stopped } from "../templates/stopped";
import type { EventMap } from "./base/taps";
import { StoppedView } from "./stopped-view";

export default class AppBan extends StoppedView {
  override get events(): EventMap {
    return { "click js-logout": this.changeAccount };
  }

  protected template() {
    return stopped({ title: "User banned", time: this.time, changesAccount: true });
  }

  /** The server may refuse a banned player even this; the device forgets them in any case. */
  async changeAccount() {
    await this.outcomeOf("logout", {});
    this.app.session.forgetPlayer();
    this.app.screens.main("login");
  }
}
