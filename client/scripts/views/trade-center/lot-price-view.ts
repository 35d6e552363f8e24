import { keepPrice, settledPrice } from "../../models/lot-sums";
import type { Reply } from "../../requests/contract";
import { wordsOf } from "../../server/call";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { precisionCheck } from "../common/precision-check";

interface LotOptions {
  readonly model: { readonly id: number; readonly price: number | string };
}

/** The base of the forms that change the price of a lot on the market. */
export abstract class LotPriceView<Options extends LotOptions> extends QMItemView<Options> {
  override readonly dependsOnBelow = true;
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return { "input js-items-price": this.typePrice };
  }

  protected price = this.#formerPrice;

  /** Sends the change, with the form's button busy, and gives the reply once it is accepted. */
  protected abstract save(price: string): Promise<Reply | undefined>;

  get #formerPrice(): string {
    return Number(this.options.model.price).toFixed(2);
  }

  typePrice({ element }: Tap) {
    this.price = keepPrice((element as HTMLInputElement).value);
    this.render();
  }

  /** A price that is taken away comes back. */
  settlePrice({ element }: Tap) {
    this.price = settledPrice((element as HTMLInputElement).value, this.#formerPrice);
    this.render();
  }

  async changeLot() {
    if (!precisionCheck(/\d/.test(this.price) ? this.price : Number.NaN, this)) return;
    const reply = await this.save(this.price);
    if (!reply) return;
    this.back();
    this.showMessage(wordsOf(reply, "Lot edited"));
  }
}
