import { firstFlash } from "../../server/call";
import { government, governmentBones } from "../../templates/maria/government";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { CityHallTab, roleData } from "./city-hall-tab";

/** Who governs the city; citizens can demand others. */
export default class GovernmentView extends CityHallTab {
  override readonly data = load({ ...roleData, government: "cityHall.government" });
  override get events(): EventMap {
    return { "click js-snap-election": this.snapElection };
  }

  protected template() {
    return government(this.loaded.government);
  }

  protected override skeleton() {
    return governmentBones();
  }

  async snapElection({ element }: Tap) {
    const { type = "" } = element.dataset;
    const reply = await this.send("cityHall.snapElection.vote", { type }, { shownBy: this });
    // Without a word of the server the button tells enough: it has been redrawn.
    const msg = reply && firstFlash(reply);
    if (msg) this.showMessage(msg);
  }
}
