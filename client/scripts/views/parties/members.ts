/*
 * Lists the members of a party, finds them by name and opens the settings of one. The party is the
 * one in `screen_options`; without it, the request goes out with no id until a search has looked
 * up the player's own party. Each load reads the party and the name afresh through the functions
 * in `data`.
 */
import { partyMembers } from "../../templates/parties/members";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { PartyTab, requestsCount } from "./party-tab";

/** Who is in a party. */
export default class PartyMembersView extends PartyTab {
  override readonly data = load({
    members: {
      pointer: "party.members",
      partyId: () => this.options.screen_options ?? this.#ownParty,
      userName: () => this.#name || undefined,
    },
    ...requestsCount,
  });
  override get events(): EventMap {
    return { "change js-search": this.search, "click js-member-settings": this.openSettings };
  }

  /** Who is looked for; the game server finds names only in a party that is named itself. */
  #name = "";
  /**
   * Filled by a search by name and kept when the field is emptied later.
   */
  #ownParty: number | undefined;

  protected template() {
    return partyMembers(this.loaded.members);
  }

  protected override get isMember() {
    return this.loaded?.members.is_member ?? super.isMember;
  }

  protected override loadedTitle() {
    return this.loaded.members.party_name.Party.name;
  }

  async search(tap: Tap) {
    this.#name = fieldValue(tap).trim();
    // Searching for "Anna" with no party given first finds the player's party, say 7, and then
    // loads with `partyId` 7 and `userName` "Anna".
    if (this.#name && !this.options.screen_options) {
      const { reply } = await this.app.server.ask("party.list", {});
      this.#ownParty = reply?.memberOfParty?.Party.id;
    }
    this.reload();
  }

  openSettings({ element }: Tap) {
    const memberId = Number(element.dataset.memberId);
    return this.withPassport(() => this.app.screens.modal("parties/member-settings", { memberId }));
  }
}
