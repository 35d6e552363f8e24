/*
 * Lists the parties that stand for election, and lets the player vote for one or open its page.
 * Both actions read the party's id from the data attributes of the tapped element, so the template
 * has to put it there.
 */
import { parliamentElection } from "../templates/parlament-election";
import { to } from "../templates/parts/links";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

/** The parties that would like to make the city's laws. */
export default class ParliamentElectionView extends QMItemView {
  override title = "Election of the Parliament";
  override readonly remedy = { text: "Government", to: to("maria/government") };
  override readonly data = load({ candidates: "parliament.election.candidates" });
  override get events(): EventMap {
    return { "click js-vote": this.vote, "click js-party-name": this.showParty };
  }

  protected template() {
    return parliamentElection(this.loaded.candidates);
  }

  showParty({ element }: Tap) {
    const { partyId = "" } = element.dataset;
    this.app.screens.dialog("parties/common", { screen_options: partyId });
  }

  async vote({ element }: Tap) {
    // Data attributes hold strings, while the request is sent a number; the dialog above gets the
    // string as it is.
    const partyId = Number(element.dataset.partyId);
    const reply = await this.send("parliament.election.vote", { partyId }, { shownBy: this });
    if (reply) this.showSuccess(reply);
  }
}
