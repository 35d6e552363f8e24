import { parliamentResults } from "../../templates/parties/parlament-results";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { toggled } from "../base/toggled";

/** Which parties have got into the parliament, and with how many votes. */
export default class ParliamentResult extends QMItemView {
  override title = "Parliamentary elections";
  override readonly data = load({
    parliament: { pointer: "parliament.election.result", direction: () => this.#direction },
    direction: () => this.#direction,
  });
  override get events(): EventMap {
    return {
      "change js-sort-lots": this.sort,
      "click js-goto-party": this.showParty,
      "click js-friendly-votes": this.turn,
    };
  }

  /** As it was chosen last; `loaded` has the one that the list shows. */
  #direction = "desc";
  /** The parties whose votes from friends show. */
  #open: ReadonlySet<number> = new Set();

  protected template() {
    const { parliament, direction } = this.loaded;
    return parliamentResults({ ...parliament, direction, open: this.#open });
  }

  sort(tap: Tap) {
    this.#direction = fieldValue(tap);
    this.reload();
  }

  showParty({ element }: Tap) {
    this.app.screens.dialog("parties/common", { screen_options: element.dataset.partyId ?? "" });
  }

  turn({ element }: Tap) {
    this.#open = toggled(this.#open, Number(element.dataset.partyId));
    this.render();
  }
}
