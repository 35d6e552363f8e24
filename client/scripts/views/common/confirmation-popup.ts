import { confirmationPopup } from "../../templates/common/confirmation-popup";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  readonly msg: string;
  /** Runs on Ok. */
  readonly callback: (quantity: 1) => unknown;
  /** Runs on Cancel. */
  readonly backCallback?: (quantity: 1) => unknown;
}

/** Asks before something that costs or can't be undone. */
export default class ConfirmationPopup extends QMItemView<Options> {
  override get events(): EventMap {
    return {
      "click js-confirm": this.confirm,
      "click js-cancel": this.cancel,
    };
  }

  protected template() {
    return confirmationPopup(this.options.msg);
  }

  confirm() {
    this.#leave();
    return this.options.callback(1);
  }

  cancel() {
    this.#leave();
    return this.options.backCallback?.(1);
  }

  /** Comes first, since leaving unlocks the screen that the answer may lock. */
  #leave() {
    this.close();
    this.options.onClose?.();
  }
}
