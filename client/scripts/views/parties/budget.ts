/*
 * Shows the treasury of a party as one of the party tabs, and opens the donation dialog with the
 * id that the tapped element carries.
 */
import { partyBudget } from "../../templates/parties/budget";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { PartyTab, requestsCount } from "./party-tab";

/** The money of the player's party, and where it has come from. */
export default class PartyBudgetView extends PartyTab {
  override readonly data = load({ treasure: "party.treasure", ...requestsCount });
  override get events(): EventMap {
    return { "click js-donate": this.donate };
  }

  protected template() {
    return partyBudget(this.loaded.treasure);
  }

  protected override loadedTitle() {
    // A treasury that comes without a party gives no title instead of an error.
    return this.loaded.treasure.party?.Party.name;
  }

  donate({ element }: Tap) {
    this.app.screens.dialog("parties/donate", { partyId: Number(element.dataset.partyId) });
  }
}
