/*
 * Offers the player's candidacy in a dialog over the election. The info reply gives the level that
 * the gate is built from, and the template draws both.
 */
import { addCandidate } from "../../templates/mayor-election/add";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { gateTo } from "../components/gate";

/** Lets the player stand for mayor. */
export default class AddCandidateView extends QMItemView {
  override title = "Mayoral elections";
  override readonly data = load({ info: "cityHall.mayorElection.info" });
  override get events(): EventMap {
    return { "click js-add-candidate": this.addCandidate };
  }

  protected template() {
    const { info } = this.loaded;
    const gate = gateTo(this.app, "UserMayor", info.currentLevel);
    return addCandidate({ info, gate });
  }

  async addCandidate() {
    // Only a truthy reply leads back, so after a refusal the dialog stays and the player can try
    // again.
    if (await this.send("cityHall.mayorElectionAddCandidate", {})) this.back();
  }
}
