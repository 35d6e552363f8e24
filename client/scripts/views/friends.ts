/*
 * Lists the loaded friends, leaving out those removed since and then those whom the typed name
 * does not match. A removal goes through the inherited `answer`.
 */
import { friends } from "../templates/friends";
import { friendsTabs } from "../templates/friends/friends-tabs";
import { load } from "./base/data-map";
import type { EventMap, Tap } from "./base/taps";
import { KnownPeopleView } from "./friends/known-people-view";

/** The player's friends, and who of them is there. */
export default class FriendsView extends KnownPeopleView {
  override readonly data = load({ friends: "friends.list" });
  override get events(): EventMap {
    return {
      "click js-go-to-profile": this.openProfile,
      "click js-remove": this.answer("friends.remove_friend"),
    };
  }

  protected template() {
    // The total is taken before the name filter, so typing does not change it.
    const staying = this.staying(this.loaded.friends.friends);
    return friends({ total: staying.length, friends: this.named(staying) });
  }

  protected override currentTabs() {
    // Tabs may be wanted before the list has loaded; they then get no count.
    return friendsTabs(this.loaded?.friends.requests_count);
  }

  openProfile({ element: { dataset } }: Tap) {
    if (dataset.hasProfile !== "true") return;
    this.lockUI();
    this.app.screens.dialog("users/profile", { userId: Number(dataset.userId), isFriend: true });
  }
}
