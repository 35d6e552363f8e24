import { load } from "../base/data-map";
import { TypePickerView } from "./type-picker-view";

export default class ChooseTypeView extends TypePickerView {
  override readonly data = load({
    form: { pointer: "inventory.useForm", itemId: this.options.itemId },
  });
}
