/*
 * Lists parties that can be searched by name, and adds or removes one as a friend after a
 * question. A search stores the name and reloads, so the game server does the filtering. Both
 * changes run through `#ask`, which differs for them just in request and question.
 */
import { friendlyParty } from "../../templates/parties/friendly-party";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { PartyView } from "./party-view";

interface Options {
  /** The friend that the player has come from; 0 for none. */
  readonly partyId: number;
}

/** Makes friends of parties, and ends friendships. */
export default class FriendlyPartyView extends PartyView<Options> {
  override title = "Choice of party";
  override readonly data = load({
    unfriendly: {
      pointer: "party.unfriendly",
      partyId: this.options.partyId,
      // A function, so that each load takes the name typed by then. Read directly, `#name` would
      // throw here, as it is set up after `data`. An empty name becomes `undefined`, which means
      // no filter.
      name: () => this.#name || undefined,
    },
  });
  override get events(): EventMap {
    return {
      "change js-search": this.search,
      "click js-add-friend": (tap) =>
        this.#ask(
          "party.friends.add",
          "Are you sure you want to give this party friendly status?",
          tap,
        ),
      "click js-remove-friend": (tap) =>
        this.#ask(
          "party.friends.remove",
          "Do you want to exclude this party from the Friends?",
          tap,
        ),
    };
  }

  #name = "";

  protected template() {
    return friendlyParty(this.loaded.unfriendly);
  }

  search(tap: Tap) {
    this.#name = fieldValue(tap).trim();
    this.reload();
  }

  #ask(
    pointer: "party.friends.add" | "party.friends.remove",
    question: string,
    { element: { dataset } }: Tap,
  ) {
    // Taken from the tapped element before the question opens, so the answer concerns this party
    // whatever is drawn meanwhile.
    const partyId = Number(dataset.partyId);
    this.askFirst(tr(question), async () => {
      const reply = await this.send(pointer, { partyId });
      if (!reply) return;
      this.back();
      this.showSuccess(reply);
    });
  }
}
