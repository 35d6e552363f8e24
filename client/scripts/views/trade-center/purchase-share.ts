import { type PurchaseOptions, PurchaseView } from "./purchase-view";

/** Buys so many shares of a lot. */
export default class PurchaseSharePopup extends PurchaseView<PurchaseOptions> {
  protected buy(number: string) {
    return this.send("tradeCenter.buySharesLot", { exchangeId: this.options.model.id, number });
  }
}
