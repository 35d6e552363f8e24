/*
 * Hands the reply of a training to its template, while the behaviour of a reward popup comes from
 * the base class.
 */
import type { Trained } from "../../requests/replies/stadium";
import { trainingPopup } from "../../templates/stadium/training-popup";
import { RewardView } from "../common/reward-view";

/** Tells what a training has brought. */
export default class TrainingPopupView extends RewardView<{ readonly data: Trained }> {
  protected template() {
    return trainingPopup(this.options.data);
  }
}
