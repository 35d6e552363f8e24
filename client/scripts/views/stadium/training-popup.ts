import type { Trained } from "../../requests/replies/stadium";
import { trainingPopup } from "../../templates/stadium/training-popup";
import { QMItemView } from "../base/item-view";

/** Tells what a training has brought. */
export default class TrainingPopupView extends QMItemView<{ readonly data: Trained }> {
  protected template() {
    return trainingPopup(this.options.data);
  }

  override initialize() {
    super.initialize();
    this.app.shortInfo.receive(this);
  }
}
