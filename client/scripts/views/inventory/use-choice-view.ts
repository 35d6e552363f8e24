/*
 * Collects a type and a city through two separate pickers, then hands both to the subclass. Each
 * picker reports through a callback that merges its answer into one private choice and redraws.
 * Confirming checks that choice and calls the subclass's request only when it is complete.
 */
import type { ItemDetails } from "../../requests/replies/items";
import { selectUse } from "../../templates/inventory/select";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface ItemOptions {
  readonly itemId: number;
}

interface Choice {
  readonly typeId: number;
  readonly cityId: number;
}

/** The base of popups for an item whose use needs a type and a city to be chosen. */
export abstract class UseChoiceView<Extra extends object = object> extends QMItemView<
  ItemOptions & Extra
> {
  override get events(): EventMap {
    return {
      "click js-select-type": this.gotoChooseType,
      "click js-select-city": this.gotoChooseCity,
      "click js-ok": this.useItem,
    };
  }

  /**
   * Starts empty and fills in any order. The names are there for the template only and are not
   * passed on to use.
   */
  #choice: Partial<Choice> & { readonly typeName?: string; readonly cityName?: string } = {};

  protected abstract get item(): ItemDetails;
  /** The screen that lets the player choose what the item is used for. */
  protected abstract readonly typePicker: "inventory/choose-type" | "business/corp-choose-type";
  protected abstract use(choice: Choice): Promise<unknown>;

  protected template() {
    return selectUse({ itemInfo: this.item, ...this.#choice });
  }

  gotoChooseType() {
    const { itemId } = this.options;
    const callback = (choice: object) => this.#choose(choice);
    this.app.screens.modal(this.typePicker, { itemId, callback });
  }

  gotoChooseCity() {
    const callback = (choice: object) => this.#choose(choice);
    this.app.screens.modal("inventory/choose-city", { callback });
  }

  #choose(choice: object) {
    // Merging keeps the other picker's answer: with typeId 3 already held, a city choice of cityId
    // 5 leaves both. Choosing a type again replaces only the type's fields.
    this.#choice = { ...this.#choice, ...choice };
    this.render();
  }

  async useItem() {
    const { typeId, cityId } = this.#choice;
    // Comparing with undefined lets an id of 0 count as a choice. The type is checked first, so
    // with both absent only that message appears.
    if (typeId === undefined) return this.showMessage(tr("Select the type"));
    if (cityId === undefined) return this.showMessage(tr("Select the city"));
    await this.use({ typeId, cityId });
  }
}
