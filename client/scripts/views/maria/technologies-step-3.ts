import { firstFlash } from "../../server/call";
import { project } from "../../templates/maria/technologies-step-3";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { roleData } from "./city-hall-tab";

interface Options {
  readonly evolutionId: number;
}

/** One technology, which the mayor can let the city vote on. */
export default class TechnologyView extends QMItemView<Options> {
  override title = "Technology";
  override readonly data = load({
    ...roleData,
    info: { pointer: "cityHall.evolutionInfo", evolutionId: this.options.evolutionId },
  });
  override get events(): EventMap {
    return { "click js-explore": this.startVoting };
  }

  protected template() {
    const { info, userStatus } = this.loaded;
    return project({ ...info, isMayor: userStatus.userStatus === "MAYOR" });
  }

  /** The screen leaves first: the wait and the answer show where the mayor goes on. */
  async startVoting() {
    this.back();
    const { evolutionId } = this.options;
    const reply = await this.send("cityHall.evolutionStartVoting", { evolutionId });
    if (reply) this.showMessage(firstFlash(reply) ?? tr("Technology studied"));
  }
}
