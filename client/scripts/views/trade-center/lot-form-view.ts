import { keepPrice, settledPrice } from "../../models/lot-sums";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { precisionCheck } from "../common/precision-check";

/** The base of the forms that put up so much of something at a price. */
export abstract class LotFormView<Options extends object> extends QMItemView<Options> {
  override title = "New lot";
  override readonly hasLowScene = true;
  override readonly dependsOnBelow = true;
  override get events(): EventMap {
    return {
      "input js-items-amount": this.typeAmount,
      "input js-items-price": this.typePrice,
      "click js-create-lot": this.createLot,
    };
  }

  // As they were typed.
  protected amount = "";
  protected price = "";

  /** Sends the lot, with the button `js-create-lot` busy; true once it is accepted. */
  protected abstract putUp(price: string): Promise<boolean>;

  typeAmount({ element }: Tap) {
    this.amount = (element as HTMLInputElement).value;
    this.render();
  }

  typePrice({ element }: Tap) {
    this.price = keepPrice((element as HTMLInputElement).value);
    this.render();
  }

  /** For forms that put what was typed into its form. */
  settlePrice({ element }: Tap) {
    this.price = settledPrice((element as HTMLInputElement).value);
    this.render();
  }

  async createLot() {
    const price = /\d/.test(this.price) ? this.price : "0";
    if (precisionCheck(price, this) && (await this.putUp(price))) this.back();
  }
}
