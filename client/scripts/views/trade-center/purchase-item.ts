/*
 * Buys from a lot for the player or for a corporation, and on acceptance tells listeners and the
 * analytics before the base shows the gain.
 */
import type { LotOnOffer, LotsOnOffer } from "../../requests/replies/trade-center";
import { type PurchaseOptions, PurchaseView } from "./purchase-view";

type Lot = LotOnOffer & Pick<LotsOnOffer, "item_info" | "buyer">;

interface Options extends PurchaseOptions<Lot> {
  /** Missing where the player buys for himself. */
  readonly corporationId?: number;
}

export default class PurchaseItemPopup extends PurchaseView<Options> {
  /**
   * Left undefined for a corporation, whose goods don't go to the player.
   */
  protected override readonly figure = this.options.corporationId ? undefined : "profile";

  protected async buy(number: string) {
    // A purchase for the player himself is sent with corporationId 0.
    const { model, corporationId = 0 } = this.options;
    const { id: exchangeId, item_info: data, item_type_id, price, currency } = model;
    const reply = await this.send("tradeCenter.buyLot", { exchangeId, number, corporationId });
    if (!reply) return undefined;
    this.app.vent.trigger("trade-center:item_purchased", { data });
    // For 2 pieces of item type 7 the label is "7: 2".
    const label = `${item_type_id}: ${number}`;
    this.app.ga("send", "event", `${currency}buy`, data.type_alias, label, Number(price));
    return reply;
  }
}
