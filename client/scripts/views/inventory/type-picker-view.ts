import type { DataFor } from "../base/data-map";
import { PickerView } from "./picker";

interface Options {
  readonly itemId: number;
  readonly callback: (choice: { readonly typeId: string; readonly typeName: string }) => unknown;
}

interface Form {
  readonly form: { readonly options: Readonly<Record<string, string>> };
}

/** The base of popups that tell what an item can be used for, where there is a choice. */
export abstract class TypePickerView extends PickerView<Options> {
  abstract override readonly data: DataFor<Form>;
  protected readonly heading = "Select the type";

  protected get names() {
    return this.loaded.form.options;
  }

  protected choose(typeId: string, typeName: string) {
    return this.options.callback({ typeId, typeName });
  }
}
