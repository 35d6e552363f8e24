import { partyRequests } from "../../templates/parties/requests";
import { dispensable, load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { PartyView } from "./party-view";

/** Who would like to join the player's party. */
export default class PartyRequestsView extends PartyView {
  override readonly data = load({
    requests: "party.requests",
    request_count: dispensable("party.requests.count"),
  });
  override get events(): EventMap {
    return {
      "click js-accept": ({ element }) => this.#answer("party.request.accept", element),
      "click js-decline": ({ element }) => this.#answer("party.request.decline", element),
    };
  }

  protected template() {
    const { requests, request_count: count } = this.loaded;
    return partyRequests({ ...requests, count: count.count });
  }

  protected override loadedTitle() {
    return this.loaded.requests.party_name;
  }

  async #answer(
    pointer: "party.request.accept" | "party.request.decline",
    { dataset: { requestId = "" } }: HTMLElement,
  ) {
    const reply = await this.send(pointer, { requestId }, { shownBy: this });
    if (reply) this.showSuccess(reply);
  }
}
