import { withPoint } from "../../models/amount";
import { fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { precisionCheck } from "../common/precision-check";
import { PriceFormView } from "./price-form-view";

/** The base of the forms that put up so much of something at a price. */
export abstract class LotFormView<Options extends object> extends PriceFormView<Options> {
  override title = "New lot";
  override get events(): EventMap {
    return { "input js-items-amount": this.typeAmount, "click js-create-lot": this.createLot };
  }

  /** As it was typed. */
  protected amount = "";

  /** Sends the lot; true once it is accepted. */
  protected abstract putUp(price: string): Promise<boolean>;

  typeAmount(tap: Tap) {
    this.amount = fieldValue(tap);
    this.render();
  }

  async createLot() {
    const price = /\d/.test(this.price) ? withPoint(this.price) : "0";
    if (precisionCheck(price, this) && (await this.putUp(price))) this.back();
  }
}
