/*
 * Lists the requests to join the party and answers them. Accept and decline end in the same
 * private method and differ in the pointer they send; the reply's words are shown when there is
 * one.
 */
import { partyRequests } from "../../templates/parties/requests";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { PartyTab, requestsCount } from "./party-tab";

/** Who would like to join the player's party. */
export default class PartyRequestsView extends PartyTab {
  /**
   * `currentTabs` in the base reads `request_count`, so the shared entry must stay beside the
   * requests.
   */
  override readonly data = load({ requests: "party.requests", ...requestsCount });
  override get events(): EventMap {
    return {
      "click js-accept": ({ element }) => this.#answer("party.request.accept", element),
      "click js-decline": ({ element }) => this.#answer("party.request.decline", element),
    };
  }

  protected template() {
    return partyRequests(this.loaded.requests);
  }

  protected override loadedTitle() {
    return this.loaded.requests.party_name;
  }

  async #answer(
    pointer: "party.request.accept" | "party.request.decline",
    { dataset }: HTMLElement,
  ) {
    // A missing `data-request-id` becomes NaN here, so the element with the hook must carry the id
    // too.
    const requestId = Number(dataset.requestId);
    const reply = await this.send(pointer, { requestId }, { shownBy: this });
    if (reply) this.showSuccess(reply);
  }
}
