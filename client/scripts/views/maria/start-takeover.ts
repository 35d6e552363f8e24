/*
 * Lets the mayor pick a district from those open to a takeover and registers the attack. The
 * picker gives back an id, which `#chosen` looks up in the loaded list both for drawing and for
 * sending. After the request the screen closes, and the tab below shows the outcome.
 */
import { wordsOf } from "../../server/call";
import { startTakeover, titleOf } from "../../templates/maria/start-takeover";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** Lets the mayor propose to attack a district that another city holds. */
export default class StartTakeoverView extends QMItemView {
  override title = "Initiate the capture of the quarter(cq)";
  override readonly hasLowScene = true;
  override readonly data = load({
    availableDistricts: "military.districts.available_for_takeover",
  });
  override get events(): EventMap {
    return {
      "click js-select": this.selectDistrict,
      "click js-create-takeover": this.createTakeover,
    };
  }

  /**
   * Stays 0 until a district is picked.
   */
  #chosenId = 0;

  protected template() {
    return startTakeover({ chosen: this.#chosen });
  }

  /** Each as the picker shows it. */
  get #collection() {
    return this.loaded.availableDistricts.available_areas.map((goal) => ({
      ...goal,
      id: goal.CitiesArea.id,
      title: titleOf(goal),
    }));
  }

  /**
   * Undefined before a choice, and also when the chosen district is no longer in the loaded list;
   * `createTakeover` then asks for a choice.
   */
  get #chosen() {
    return this.#collection.find(({ id }) => id === this.#chosenId);
  }

  selectDistrict() {
    this.app.screens.dialog("maria/select-area", {
      collection: this.#collection,
      // The render is needed to show the chosen district in place of the former one.
      callback: (id) => {
        this.#chosenId = id;
        this.render();
      },
    });
  }

  /** The answer waits on the tab below, whatever it is. */
  async createTakeover() {
    const chosen = this.#chosen;
    if (!chosen) return this.showMessage(tr("Please select a quarter"));
    const { reply, error } = await this.outcomeOf("military.at.register", { areaId: chosen.id });
    // Goes back before any message is shown and on failure too; a message opened first would be on
    // top when the screen is to close.
    this.back();
    if (error) return this.showFailure(error);
    this.app.ga("send", "event", "city hall", "initiate district fight");
    // The text given here serves where the reply has no words of its own.
    this.showMessage(wordsOf(reply, "Areas Takeover has been initiated"));
  }
}
