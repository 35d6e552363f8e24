import { load } from "../base/data-map";
import { PickerView } from "./picker";

interface Options {
  readonly itemId: number;
  readonly callback: (choice: { readonly typeId: string; readonly typeName: string }) => unknown;
}

/** What an item can be used for, where there is a choice. */
export default class ChooseTypeView extends PickerView<Options> {
  override readonly data = load({
    form: { pointer: "inventory.useForm", itemId: this.options.itemId },
  });
  protected readonly heading = "Select the type";

  protected get names() {
    return this.loaded.form.options;
  }

  protected choose(typeId: string, typeName: string) {
    return this.options.callback({ typeId, typeName });
  }
}
