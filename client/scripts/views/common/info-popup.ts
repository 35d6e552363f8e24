/*
 * Draws a message with the button inherited from its base, and adds a tap that closes the popup
 * and passes on to the short info's energy purchase.
 */
import { type InfoPopup, infoPopup } from "../../templates/common/info-popup";
import type { EventMap } from "../base/taps";
import { MessagePopupView } from "./message-popup";

export default class InfoPopupView extends MessagePopupView<InfoPopup> {
  override get events(): EventMap {
    return { ...super.events, "click js-energy-buy": this.getEnergy };
  }

  protected template() {
    return infoPopup(this.options);
  }

  getEnergy() {
    this.close();
    return this.app.shortInfo.view?.onEnergyBuy();
  }
}
