import { type EnergyRecovery, energyPopup } from "../../templates/common/energy-popup";
import { QMItemView } from "../base/item-view";

/** Tells why the player's energy recovers faster. */
export default class EnergyRecoveryPopup extends QMItemView<EnergyRecovery> {
  protected template() {
    return energyPopup(this.options);
  }
}
