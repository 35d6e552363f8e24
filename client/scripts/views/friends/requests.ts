/*
 * Shows friend requests that are still open and binds a button to each possible answer. The base
 * class drops answered people and filters by name, so this class only picks the data and the texts
 * to show.
 */
import { requests } from "../../templates/friends/requests";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { KnownPeopleView } from "./known-people-view";

/** Who would like to be friends, and whom the player has asked. */
export default class RequestsView extends KnownPeopleView {
  override readonly data = load({ requests: "friends.requests" });
  override get events(): EventMap {
    return {
      "click js-accept": this.answer("friends.accept_request"),
      "click js-reject": this.answer("friends.reject_request"),
      "click js-revoke": this.answer("friends.revoke_request"),
    };
  }

  protected template() {
    const staying = this.staying(this.loaded.requests.requests);
    // Counted before the name filter: with 5 requests, 1 of them answered and 2 matching the typed
    // name, the total is 4 while 2 are listed.
    return requests({
      total: staying.length,
      requests: this.named(staying),
      userId: this.app.userId,
    });
  }
}
