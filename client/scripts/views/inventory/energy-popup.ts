import { energyDrinks } from "../../templates/inventory/energy-popup";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly itemId: number;
  readonly itemTypeId: number;
}

/** Lets the player drink as many energy drinks at once as they like. */
export default class EnergyPopupView extends QMItemView<Options> {
  override readonly data = load({
    itemType: { pointer: "inventory.itemTypeInfo", itemTypeId: this.options.itemTypeId },
  });
  override get events(): EventMap {
    return { "input js-count": this.changeCount, "click js-use": this.use };
  }

  /** As it was typed. */
  #count = "1";
  #isWrong = false;

  protected template() {
    const { itemInfo } = this.loaded.itemType;
    return energyDrinks({
      ...itemInfo,
      count: this.#count,
      isWrong: this.#isWrong,
    });
  }

  changeCount(tap: Tap) {
    this.#count = fieldValue(tap);
    this.#isWrong = false;
    this.render();
  }

  async use() {
    const count = this.#count.trim();
    this.#isWrong = !/^[+-]?\d+$/.test(count);
    if (this.#isWrong) return this.render();
    const { itemId, itemTypeId } = this.options;
    const how = { fallback: "Something went wrong!" };
    const reply = await this.send("inventory.useEnergyDrink", { itemId, itemTypeId, count }, how);
    if (reply) this.app.userEvents.trigger("energy:updated", undefined);
    this.close();
  }
}
