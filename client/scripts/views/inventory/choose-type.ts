/*
 * Loads the uses of one item, lets the player pick one, and hands its id and name to the callback
 * in the options.
 */
import { picker } from "../../templates/inventory/picker";
import { type DataFor, load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly itemId: number;
  readonly callback: (choice: { readonly typeId: number; readonly typeName: string }) => unknown;
}

interface Uses {
  /** Names by their ids. */
  readonly form: { readonly options: Readonly<Record<string, string>> };
}

/** Tells what an item can be used for, where there is a choice. */
export default class ChooseTypeView extends QMItemView<Options> {
  /**
   * The initialiser reads `this.options`, so the base constructor must have set them by then.
   * `Uses` names only what this popup relies on: open it only for an item whose form has
   * `options`.
   */
  override readonly data: DataFor<Uses> = load({
    form: { pointer: "inventory.useForm", itemId: this.options.itemId },
  });
  override get events(): EventMap {
    return { "click js-select": this.select };
  }

  protected template() {
    return picker("Select the type", this.loaded.form.options);
  }

  select({ element }: Tap) {
    const typeId = Number(element.dataset.id);
    // Leaves before the callback runs, so that whatever the callback opens stays open.
    this.back();
    return this.options.callback({ typeId, typeName: this.loaded.form.options[typeId] ?? "" });
  }
}
