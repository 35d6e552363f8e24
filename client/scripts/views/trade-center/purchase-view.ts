import { countToBuy } from "../../models/lot-sums";
import type { Reply } from "../../requests/contract";
import { wordsOf } from "../../server/call";
import type { Figure } from "../../templates/parts/gains";
import { type LotToBuy, purchase, purchased } from "../../templates/trade-center/purchase";
import { Count } from "../base/count";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

export interface PurchaseOptions<Lot extends LotToBuy = LotToBuy> {
  readonly model: Lot;
  /** The lot holds shares of a corporation. */
  readonly isCorp?: boolean;
}

/** The base of the popups that buy so many of a lot. */
export abstract class PurchaseView<Options extends PurchaseOptions> extends QMItemView<Options> {
  override get events(): EventMap {
    return {
      "input js-items-number": this.#count.type,
      "change js-items-number": this.#count.settle,
      "click js-confirm": this.purchaseItem,
    };
  }

  readonly #count = new Count(this, {
    correct: (typed) => countToBuy(typed, this.options.model.number),
  });

  /** Where in the status header the goods go, if they are the player's own. */
  protected readonly figure: Figure | undefined = undefined;

  /** Sends the purchase, and gives the reply once it is accepted. */
  protected abstract buy(number: string): Promise<Reply | undefined>;

  protected template() {
    const { model, isCorp = false } = this.options;
    return purchase({ lot: model, isCorp, count: this.#count });
  }

  /** The popup leaves first: what comes of it shows over the lots, which load anew. */
  async purchaseItem() {
    const number = this.#count.checked();
    if (!number) return;
    this.close();
    const reply = await this.buy(number);
    if (!reply) return;
    const { model, isCorp = false } = this.options;
    const gain = { ...purchased(model, isCorp, number), figure: this.figure };
    const msg = wordsOf(reply, "Items purchased");
    this.app.screens.modal("common/info-popup", { msg, gain });
  }
}
