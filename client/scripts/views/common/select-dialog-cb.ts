import type { Tap } from "../base/taps";
import SelectDialogView from "./select-dialog";

/** Stays open after the choice: the callback decides what comes next. */
export default class SelectDialogCbView extends SelectDialogView {
  override select({ element }: Tap) {
    this.lockUI();
    return this.options.callback(Number(element.dataset.id));
  }
}
