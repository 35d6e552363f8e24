import { load } from "../base/data-map";
import ChooseTypeView from "../inventory/choose-type";

/** The same for a thing that lies in a corporation's storage. */
export default class CorpChooseTypeView extends ChooseTypeView {
  override readonly data = load({
    form: { pointer: "corporation.useForm", itemId: this.options.itemId },
  });
}
