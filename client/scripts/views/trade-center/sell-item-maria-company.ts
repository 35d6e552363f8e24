/*
 * Replaces the sending step of a sale to the city, so that the company's id goes along with the
 * order's.
 */
import type { OrderToFill } from "../../templates/trade-center/sale-to-city";
import SellItemMaria from "./sell-item-maria";

interface OrderOfCompany extends OrderToFill {
  readonly companyId: number;
}

/** Sells to the city what a company has. */
export default class SellItemMariaCompany extends SellItemMaria<OrderOfCompany> {
  protected override sell(number: string) {
    const { id: cityLotId, companyId } = this.options.model;
    // Read before sending, so it is the full screen of that moment.
    const how = { shownBy: this.app.screens.fullScreen };
    return this.send("tradeCenter.sellToCityCompany", { cityLotId, companyId, number }, how);
  }
}
