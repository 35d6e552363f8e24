import { simpleSelectDialog, type Values } from "../../templates/common/simple-select-dialog";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options extends Values {
  readonly callback: (value: string) => unknown;
}

/** A small picker over the screen; a tap beside its rows leaves it without a choice. */
export default class SelectDialogView extends QMItemView<Options> {
  override className = "js-select-popup-outer";
  override get events(): EventMap {
    return {
      "click js-custom-select": this.onElementClick,
      "click js-select-popup-outer": this.onOuterAreaClick,
    };
  }

  protected template() {
    return simpleSelectDialog(this.options);
  }

  override initialize() {
    super.initialize();
    const current = CSS.escape(String(this.options.selected));
    this.element.querySelector(`[data-id="${current}"]`)?.scrollIntoView({ block: "center" });
  }

  onElementClick({ element, event }: Tap) {
    event.stopPropagation();
    this.back({ needReload: false });
    return this.options.callback(element.dataset.id ?? "");
  }

  onOuterAreaClick() {
    this.back({ needReload: false });
  }
}
