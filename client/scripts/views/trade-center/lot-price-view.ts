import { withPoint } from "../../models/amount";
import type { Reply } from "../../requests/contract";
import { wordsOf } from "../../server/call";
import { precisionCheck } from "../common/precision-check";
import { PriceFormView } from "./price-form-view";

interface LotOptions {
  readonly model: { readonly id: number; readonly price: number | string };
}

/** The base of the forms that change the price of a lot on the market. */
export abstract class LotPriceView<Options extends LotOptions> extends PriceFormView<Options> {
  protected override price = this.fallbackPrice;

  /** Sends the change, and gives the reply once it is accepted. */
  protected abstract save(price: string): Promise<Reply | undefined>;

  /** A price that is taken away comes back. */
  protected override get fallbackPrice() {
    return Number(this.options.model.price).toFixed(2);
  }

  async changeLot() {
    if (!precisionCheck(/\d/.test(this.price) ? this.price : Number.NaN, this)) return;
    const reply = await this.save(withPoint(this.price));
    if (!reply) return;
    this.back();
    this.showMessage(wordsOf(reply, "Lot edited"));
  }
}
