import { buyPopup, type Offer } from "../../templates/common/buy-popup";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options extends Offer {
  /** Buys, and takes the popup away when that has ended. */
  readonly callback: (quantity: 1) => unknown;
}

export default class BuyPopupView extends QMItemView<Options> {
  override get events(): EventMap {
    return { "click js-buy": this.buy };
  }

  protected template() {
    return buyPopup({ ...this.options, busy: this.busy });
  }

  buy() {
    this.lockUI();
    this.busy = "js-buy";
    this.render();
    return this.options.callback(1);
  }
}
