import { programOf } from "../../templates/stadium/choose-button";
import { trainersCoefficients } from "../../templates/stadium/trainers-coefficients";
import { load } from "../base/data-map";
import { typedName } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** By how much trainers make a training worth more, and what that costs at least. */
export default class TrainersCoefficientsView extends QMItemView {
  override title = "Trainer";
  override readonly hasLowScene = true;
  override readonly data = load({ coefficients: "stadium.coefficientsAndMinPrice" });
  override get events(): EventMap {
    return {
      "click js-choose-program": this.chooseProgram,
      "click js-select-coef": this.selectCoef,
      "change js-name": this.onNameChange,
    };
  }

  protected template() {
    return trainersCoefficients(this.loaded.coefficients);
  }

  override initialize() {
    super.initialize();
    // The choice may be made on the list above: the player then returns to the stadium.
    this.app.vent.on("stadium:trainer_chosen", () => this.close(), { signal: this.signal });
  }

  onNameChange(tap: Tap) {
    const name = typedName(tap);
    if (name !== undefined) this.app.screens.dialog("stadium/choose-trainer", { name });
  }

  selectCoef({ element }: Tap) {
    const coefficient = Number(element.dataset.coefficient);
    this.app.screens.dialog("stadium/choose-trainer", { coefficient });
  }

  chooseProgram({ element }: Tap) {
    this.app.vent.trigger("stadium:trainer_chosen", programOf(element));
  }
}
