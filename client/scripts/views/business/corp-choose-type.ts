import { load } from "../base/data-map";
import { TypePickerView } from "../inventory/type-picker-view";

export default class CorpChooseTypeView extends TypePickerView {
  override readonly data = load({
    form: { pointer: "corporation.useForm", itemId: this.options.itemId },
  });
}
