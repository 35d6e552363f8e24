/*
 * Shows an election from two replies, the candidates and the state of the election, which the
 * template gets together. A tap on a vote button sends that candidate's id and reports success if
 * a reply comes back.
 */
import { mayorElection } from "../templates/mayor-election";
import { to } from "../templates/parts/links";
import { listBones } from "../templates/parts/skeleton";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

/** Who would like to be mayor, and who has become it. */
export default class MayorElectionView extends QMItemView {
  override title = "Mayoral elections";
  override readonly remedy = { text: "Government", to: to("maria/government") };
  override readonly data = load({
    candidates: "cityHall.mayorElection.candidates",
    info: "cityHall.mayorElection.info",
  });
  override get events(): EventMap {
    return { "click js-vote": this.vote };
  }

  protected template() {
    return mayorElection(this.loaded);
  }

  protected override skeleton() {
    return listBones(3, { picture: 56 });
  }

  /**
   * The id is read from the tapped element's data-candidate-id, so the template has to set it on
   * whatever carries js-vote. A falsy reply ends here without a success message.
   */
  async vote({ element }: Tap) {
    const candidateId = Number(element.dataset.candidateId);
    const how = { shownBy: this };
    const reply = await this.send("cityHall.mayorElection.vote", { candidateId }, how);
    if (reply) this.showSuccess(reply);
  }
}
