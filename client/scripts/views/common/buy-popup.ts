/*
 * Draws an offer and, on a tap of its buy button, runs the caller's callback with quantity 1,
 * waits for it inside act, and goes back only afterwards.
 */
import { buyPopup, type Offer } from "../../templates/common/buy-popup";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options extends Offer {
  /** Buys; the popup stays until that has ended. */
  readonly callback: (quantity: 1) => unknown;
}

export default class BuyPopupView extends QMItemView<Options> {
  override get events(): EventMap {
    return { "click js-buy": this.buy };
  }

  protected template() {
    return buyPopup(this.options);
  }

  async buy() {
    await this.act(async () => this.options.callback(1));
    this.back();
  }
}
