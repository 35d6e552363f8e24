/*
 * Sends the count that the base class has checked with the ids of the lot and the company, and
 * hands the reply back for the base to show.
 */
import type { CompanyOptions } from "../business/company-frame";
import type { ChosenLot } from "./lots";
import { type PurchaseOptions, PurchaseView } from "./purchase-view";

type Options = PurchaseOptions<ChosenLot> & CompanyOptions;

/** Buys for a company. */
export default class PurchaseItemCompanyPopup extends PurchaseView<Options> {
  protected async buy(number: string) {
    const { model, companyId } = this.options;
    const purchase = { exchangeId: model.id, number, companyId };
    const reply = await this.send("tradeCenter.buyLotCompany", purchase);
    // A refusal gives no reply, so listeners hear nothing of it.
    if (reply)
      this.app.vent.trigger("trade-center:company_item_purchased", { data: model.item_info });
    return reply;
  }
}
