/*
 * Shows the parties and narrows the list by name without asking the game server again. `search`
 * just stores the text and renders; the filter then runs over the loaded list.
 */
import { matchName } from "../formats/match-name";
import { parties } from "../templates/parties";
import { listBones } from "../templates/parts/skeleton";
import { load } from "./base/data-map";
import { fieldValue } from "./base/forms";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";
import { gateTo } from "./components/gate";

/** The parties of the player's city. */
export default class Parties extends QMItemView {
  override title = "Parties";
  override readonly data = load({ info: "party.list" });
  override get events(): EventMap {
    return { "change js-search": this.search, "click js-show-info": this.showInfo };
  }

  #name = "";

  protected template() {
    const { info } = this.loaded;
    // Up to two characters leave the list whole: "no" shows all parties, "nort" filters them. The
    // template gets the flag as well, to tell a search without a match from a list that is empty
    // anyway.
    const isFiltered = this.#name.length > 2;
    return parties({
      ...info,
      parties: info.parties.filter(
        ({ Party: { name } }) => !isFiltered || matchName(name, this.#name, 1),
      ),
      isFiltered,
      gate: gateTo(this.app, "UserCreateParty", info.currentLevel),
    });
  }

  protected override skeleton() {
    return listBones(4, { picture: 56 });
  }

  search(tap: Tap) {
    this.#name = fieldValue(tap);
    this.render();
  }

  showInfo({ element }: Tap) {
    const { partyId = "" } = element.dataset;
    this.app.screens.dialog("parties/common", { screen_options: partyId });
  }
}
