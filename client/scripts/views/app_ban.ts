import { stopped } from "../templates/stopped";
import { StoppedView } from "./stopped-view";

export default class AppBan extends StoppedView {
  protected template() {
    return stopped({ title: "User banned", time: this.time });
  }
}
