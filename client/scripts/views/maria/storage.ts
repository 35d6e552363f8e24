/*
 * Shows the goods of the city and its purchases, and lets those who may do so pause, resume or
 * delete a purchase. The three handlers differ in their texts and request and share `#change`,
 * which asks first, then sends, then reports. Buying something new leads to another dialog, once
 * the passport check has passed.
 */
import { itemTypeComparatorFactory } from "../../formats/item-order";
import type { Pointer } from "../../requests";
import { cityStorage, cityStorageBones } from "../../templates/maria/storage";
import { tr } from "../../texts";
import { dispensable, load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { hasPassport } from "../components/passport";
import { CityHallTab, roleData } from "./city-hall-tab";

/**
 * Narrows the pointers to those that change a single purchase; the list
 * `cityHall.cityItemProposals` does not match the pattern.
 */
type Order = Extract<Pointer, `cityHall.${string}CityItemProposal`>;

/** What the city has, and what it buys. */
export default class Storage extends CityHallTab {
  override readonly data = load({
    ...roleData,
    cityItemProposals: dispensable("cityHall.cityItemProposals"),
    storage: dispensable("cityHall.storage"),
  });
  override get events(): EventMap {
    return {
      "click js-goto-buying": this.gotoBuying,
      "click js-delete-lot": this.deleteLot,
      "click js-pause-lot": this.pauseLot,
      "click js-play-lot": this.playLot,
    };
  }

  protected template() {
    const { storage, cityItemProposals } = this.loaded;
    // `map` makes a new array, so sorting it leaves the loaded goods in their order. Pausing
    // follows `is_mayor` and deleting the role, so a deputy who stands in for the mayor can pause
    // but not delete.
    return cityStorage({
      goods: storage.storage
        .map(({ ItemType, CityItem: { quantity } }) => ({ ItemType, quantity }))
        .sort(itemTypeComparatorFactory(storage.categorySortWeight)),
      orders: cityItemProposals.cityItemProposals,
      mayPause: cityItemProposals.is_mayor,
      mayDelete: this.role === "MAYOR",
    });
  }

  protected override skeleton() {
    return cityStorageBones();
  }

  async gotoBuying() {
    // The check may have to wait for the server, and the dialog opens only if it comes out true.
    if (await hasPassport(this))
      this.leadOn(() => this.app.screens.dialog("trade-center/trade-center-maria"));
  }

  deleteLot(tap: Tap) {
    this.#change(tap, "cityHall.deleteCityItemProposal", {
      question: "Do you want to delete the purchase?",
      success: "Purchase has been deleted",
    });
  }

  pauseLot(tap: Tap) {
    this.#change(tap, "cityHall.pauseCityItemProposal", {
      question: "Are you sure you want to suspend the purchase?",
      success: "Purchase is paused",
    });
  }

  /**
   * Sends the same request as `pauseLot`, with just the purchase's id; nothing in it says which of
   * the two is meant.
   */
  playLot(tap: Tap) {
    this.#change(tap, "cityHall.pauseCityItemProposal", {
      question: "D you want to launch the purchase?",
      success: "Purchase is active",
    });
  }

  #change(
    { element }: Tap,
    request: Order,
    { question, success }: Readonly<Record<"question" | "success", string>>,
  ) {
    // Read before the question is asked, so the confirmation acts on the purchase that was tapped.
    const cityItemProposalId = Number(element.dataset.lotId);
    this.askFirst(tr(question), async () => {
      const reply = await this.send(request, { cityItemProposalId }, { shownBy: this });
      // Success is told only after a reply, and `success` is the text handed along for it.
      if (reply) this.showSuccess(reply, success);
    });
  }
}
