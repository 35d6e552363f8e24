/*
 * Lets the player pick one of the cities that the server lists, and hands its id and name to the
 * callback in the options.
 */
import { picker } from "../../templates/inventory/picker";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly callback: (choice: { readonly cityId: number; readonly cityName: string }) => unknown;
}

export default class ChooseCityView extends QMItemView<Options> {
  override readonly data = load({ all: "cities" });
  override get events(): EventMap {
    return { "click js-select": this.select };
  }

  protected template() {
    return picker("Select the city", this.loaded.all.cities);
  }

  select({ element }: Tap) {
    const cityId = Number(element.dataset.id);
    // Leaves first, so a callback that opens another screen doesn't have it closed again by this
    // `back`.
    this.back();
    return this.options.callback({ cityId, cityName: this.loaded.all.cities[cityId] ?? "" });
  }
}
