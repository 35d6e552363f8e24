import { partyBudget } from "../../templates/parties/budget";
import { dispensable, load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { PartyView } from "./party-view";

/** The money of the player's party, and where it has come from. */
export default class PartyBudgetView extends PartyView {
  override readonly data = load({
    treasure: "party.treasure",
    request_count: dispensable("party.requests.count"),
  });
  override get events(): EventMap {
    return { "click js-donate": this.donate };
  }

  protected template() {
    const { treasure, request_count: requests } = this.loaded;
    return partyBudget({ treasure, requests: requests.count });
  }

  protected override loadedTitle() {
    return this.loaded.treasure.party?.Party.name;
  }

  donate({ element }: Tap) {
    this.app.screens.dialog("parties/donate", { partyId: element.dataset.partyId ?? "" });
  }
}
