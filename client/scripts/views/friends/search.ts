/*
 * Searches for players in two ways that share one list and exclude each other. A typed name sets
 * `#isSearching` and starts the paged list, which then asks the server for its pages. A social
 * network gives friend ids instead, which a single call turns into the users kept in `#open`. Each
 * way resets the state of the other before it starts the list. Ids of players who have been asked
 * collect in `#asked`, fed by an event and not by the button's handler.
 */
import { type NetworkName, socialNetworks } from "../../models/social-networks";
import type { Stranger } from "../../requests/replies/friends";
import { firstFlash } from "../../server/call";
import { friendsTabs } from "../../templates/friends/friends-tabs";
import { search } from "../../templates/friends/search";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldValue, setFieldValue } from "../base/forms";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap, Tap } from "../base/taps";

/** Finds players to befriend, by name, by address, or among the player's friends elsewhere. */
export default class FriendsSearchView extends ListView {
  override title = "Friends";
  override reloadOnScreensBack = false;
  override readonly data = load({ requests: "friends.requests_count" });
  override get events(): EventMap {
    return {
      "change js-name": this.find,
      "click js-provider": this.findElsewhere,
      "click js-add-friend": this.addFriend,
    };
  }
  protected readonly list = new PagedList(this, {
    // Gives undefined before the first search and while a network's friends are shown, since there
    // is no page to ask for then.
    request: (page) =>
      this.#isSearching ? { pointer: "friends.search", name: this.name, page } : undefined,
    items: ({ users }) => users,
  });

  #isSearching = false;
  #open: { readonly network: NetworkName; readonly users: readonly Stranger[] } | undefined;
  #asked: ReadonlySet<number> = new Set();

  protected template() {
    return search({
      list: this.list,
      networks: socialNetworks,
      open: this.#open,
      asked: this.#asked,
    });
  }

  protected override currentTabs() {
    // The `?.` lets the tabs be built before the data has loaded, without a count.
    return friendsTabs(this.loaded?.requests.requests_count);
  }

  override initialize() {
    super.initialize();
    // Hears of requests whichever view sent them, this one included, so a player is marked in one
    // place only.
    this.app.vent.on("friends:friendship_requested", ({ user }) => this.#mark(user.User.id), this);
  }

  /** The address of an e-mail holds more than names do. */
  find(tap: Tap) {
    const name = fieldValue(tap).trim();
    setFieldValue(tap, name);
    // Names of one or two letters leave the list as it was: `Al` does nothing, while `Eve ` is
    // trimmed and searched for as `Eve`. A cleared field does go on.
    if (name.length === 1 || name.length === 2) return;
    this.name = name;
    this.#isSearching = true;
    this.#open = undefined;
    this.list.start();
  }

  async findElsewhere({ element }: Tap) {
    const network = element.dataset.type as NetworkName;
    // Has to be read before `#open` is cleared. A second tap on the open network only closes it.
    const wasOpen = this.#open?.network === network;
    this.#open = undefined;
    this.render();
    if (wasOpen) return;
    const provider = await this.app.socialService.getProvider(network);
    if (!provider) return;
    this.app.showLoader();
    this.lockUI();
    // `finally` closes the provider and unlocks the screen even if the ids can't be had; a
    // rejection still goes on to the caller.
    const found = await provider.getFriendIds().finally(() => {
      provider.close();
      this.app.hideLoader();
      this.unlockUI();
    });
    if (found.status === "error") return this.showMessage(tr("Failed to load social friends"));
    const { friendIds } = found;
    const reply = await this.send("friends.search_social", { provider: network, friendIds });
    if (!reply) return;
    // A search by name ends only here, once the users have come, so a failure on the way leaves it
    // in force.
    this.#isSearching = false;
    this.#open = { network, users: reply.users };
    this.list.start();
  }

  async addFriend({ element }: Tap) {
    const friendId = Number(element.dataset.id);
    const reply = await this.send("friends.add_request", { friendId });
    if (!reply) return;
    this.app.vent.trigger("friends:friendship_requested", { user: { User: { id: friendId } } });
    const words = firstFlash(reply);
    if (words) this.showMessage(words);
  }

  #mark(userId: number) {
    this.#asked = new Set([...this.#asked, userId]);
    this.render();
  }
}
