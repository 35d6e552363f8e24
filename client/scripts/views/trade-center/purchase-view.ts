import { countToBuy, isWhole } from "../../models/lot-sums";
import type { Reply } from "../../requests/contract";
import { wordsOf } from "../../server/call";
import { type LotToBuy, purchase } from "../../templates/trade-center/purchase";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

export interface PurchaseOptions<Lot extends LotToBuy = LotToBuy> {
  readonly model: Lot;
  /** The lot holds shares of a corporation. */
  readonly isCorp?: boolean;
}

/** The base of the popups that buy so many of a lot. */
export abstract class PurchaseView<Options extends PurchaseOptions> extends QMItemView<Options> {
  override get events(): EventMap {
    return {
      "input js-items-number": this.typeNumber,
      "change js-items-number": this.changeNumber,
      "click js-confirm": this.purchaseItem,
    };
  }

  #count = "1";
  #hint: string | undefined;

  /** Sends the purchase, and gives the reply once it is accepted. */
  protected abstract buy(number: string): Promise<Reply | undefined>;

  protected template() {
    const { model, isCorp = false } = this.options;
    return purchase({ lot: model, isCorp, count: this.#count, error: this.#hint });
  }

  /** The sum follows every key. */
  typeNumber(tap: Tap) {
    this.#count = fieldValue(tap);
    this.#hint = undefined;
    this.render();
  }

  changeNumber(tap: Tap) {
    this.#count = countToBuy(fieldValue(tap), this.options.model.number);
    this.render();
  }

  /** The popup leaves first: what comes of it shows over the lots, which load anew. */
  async purchaseItem() {
    const number = this.#count;
    if (!isWhole(number)) {
      this.#hint = tr("Input int number");
      return this.render();
    }
    this.close();
    const reply = await this.buy(number);
    if (reply) this.showMessage(wordsOf(reply, "Items purchased"));
  }
}
