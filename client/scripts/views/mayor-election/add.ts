import { addCandidate } from "../../templates/mayor-election/add";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** Lets the player stand for mayor. */
export default class AddCandidateView extends QMItemView {
  override title = "Mayoral elections";
  override readonly data = load({ info: "cityHall.mayorElection.info" });
  override get events(): EventMap {
    return { "click js-add-candidate": this.addCandidate };
  }

  protected template() {
    const { info } = this.loaded;
    return addCandidate({
      info,
      from: this.app.levelAccessConfig.availableFrom("UserMayor"),
      busy: this.busy,
    });
  }

  async addCandidate() {
    const how = { busy: "js-add-candidate" };
    if (!(await this.send("cityHall.mayorElectionAddCandidate", {}, how))) return;
    this.app.shortInfo.refresh();
    this.back();
  }
}
