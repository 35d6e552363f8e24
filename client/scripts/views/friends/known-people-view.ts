/*
 * Gives lists of people a name filter and a way to answer each person on the spot. Subclasses bind
 * `answer` to their buttons and pass the loaded people through `staying` and `named` when they
 * render. An answer that the server accepts adds the person's id to a set and renders anew, so the
 * row goes without another load.
 */
import { matchName } from "../../formats/match-name";
import type { Friend } from "../../requests/replies/friends";
import { firstFlash } from "../../server/call";
import { friendsTabs } from "../../templates/friends/friends-tabs";
import { listBones } from "../../templates/parts/skeleton";
import { typedName } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

type Answer =
  | "friends.remove_friend"
  | "friends.accept_request"
  | "friends.reject_request"
  | "friends.revoke_request";

/** People whom the player knows or could know; whoever has had their answer leaves the list. */
export abstract class KnownPeopleView extends QMItemView {
  override title = "Friends";
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return { "change js-name": this.filter };
  }

  #name = "";
  #gone: ReadonlySet<number> = new Set();

  protected override currentTabs() {
    return friendsTabs();
  }

  protected override skeleton() {
    return listBones(4, { picture: 56 });
  }

  protected override onDataLoaded() {
    // The ids hide people only until the next load. Kept longer, they would also hide someone whom
    // the new data lists again.
    this.#gone = new Set();
    super.onDataLoaded();
  }

  filter(tap: Tap) {
    // `typedName` may give nothing, and the last name then stays in force.
    this.#name = typedName(tap) ?? this.#name;
    this.render();
  }

  protected staying<Person extends Friend>(people: readonly Person[]): readonly Person[] {
    return people.filter(({ User }) => !this.#gone.has(User.id));
  }

  /** Those whose names begin as typed, one wrong letter forgiven. */
  protected named<Person extends Friend>(people: readonly Person[]): readonly Person[] {
    return people.filter(({ User }) => !this.#name || matchName(User.username, this.#name, 1));
  }

  protected answer = (pointer: Answer) => async (tap: Tap) => {
    const friendId = Number(tap.element.dataset.id);
    // A missing id turns into NaN, which stops here just as 0 does.
    if (!friendId) return;
    const reply = await this.send(pointer, { friendId });
    // The other one may have been first.
    if (!reply) return this.reload(false);
    this.#gone = new Set([...this.#gone, friendId]);
    this.render();
    const words = firstFlash(reply);
    if (words) this.showMessage(words);
  };
}
