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
      // Both buttons carry it first: leaving unlocks the screen that the answer may lock.
      "click js-close": this.leave,
      "click js-confirm": () => this.options.callback(1),
      "click js-cancel": () => this.options.backCallback?.(1),
    };
  }

  protected template() {
    return confirmationPopup(this.options.msg);
  }

  leave() {
    this.close();
    this.options.onClose?.();
  }
}
