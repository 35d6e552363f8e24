/*
 * Asks for a number of drinks and uses them in a single call. `#count` holds what is typed and
 * lowers it to the stock, while `#most` works out what Max offers from the player's energy. Once
 * the call has been answered the popup closes, whether it worked or not, but only a success
 * triggers `energy:updated`.
 */
import { drinksToFill } from "../../models/energy";
import { energyDrinks } from "../../templates/inventory/energy-popup";
import { Count } from "../base/count";
import { dispensable, load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  readonly itemId: number;
  readonly itemTypeId: number;
}

/** Lets the player drink as many energy drinks at once as they like. */
export default class EnergyPopupView extends QMItemView<Options> {
  override readonly data = load({
    itemType: { pointer: "inventory.itemTypeInfo", itemTypeId: this.options.itemTypeId },
    own: dispensable({ pointer: "inventory.itemInfo", itemId: this.options.itemId }),
  });
  override get events(): EventMap {
    return {
      "input js-count": this.#count.type,
      "change js-count": this.#count.settle,
      "click js-use": this.use,
    };
  }

  readonly #count = new Count(this, {
    // With 3 in stock, `4` becomes `3` and `2` stays. An unknown stock counts as endless and
    // corrects nothing. Text that is no number stays too, as comparing NaN is false, and is left
    // for `checked` to refuse.
    correct: (typed) => (Number(typed) > (this.#stock ?? Infinity) ? `${this.#stock}` : typed),
  });

  /** Unknown where the server doesn't say. */
  get #stock(): number | undefined {
    return this.loaded.own.currentItem.UserItem.quantity || undefined;
  }

  /** As many as still do something, where that is known and any does. */
  get #most(): number | undefined {
    const user = this.app.shortInfo.view?.info?.user.User;
    const drinks = user && drinksToFill(user, this.loaded.itemType.itemInfo.ItemType);
    // Whatever is unknown counts as 0, and 0 becomes undefined: 2 drinks to fill and 12 in stock
    // give 2, while full energy gives no number at all.
    return Math.min(drinks ?? 0, this.#stock ?? 0) || undefined;
  }

  protected template() {
    const { itemInfo } = this.loaded.itemType;
    return energyDrinks({ ...itemInfo, count: this.#count, stock: this.#stock, most: this.#most });
  }

  async use() {
    const count = this.#count.checked();
    // What isn't a whole number stops here, with the popup still open for another try.
    if (!count) return;
    const { itemId, itemTypeId } = this.options;
    const how = { fallback: "Something went wrong!" };
    const reply = await this.send("inventory.useEnergyDrink", { itemId, itemTypeId, count }, how);
    if (reply) this.app.userEvents.trigger("energy:updated", undefined);
    this.close();
  }
}
