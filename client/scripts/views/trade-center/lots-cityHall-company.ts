import type { CityOrder } from "../../requests/replies/city-orders";
import { load } from "../base/data-map";
import type { CompanyOptions } from "../business/company-frame";
import { CityOrdersView } from "./city-orders-view";

/** What the city buys of a company. */
export default class cityHallCompany extends CityOrdersView<CompanyOptions> {
  override readonly hasChat = false;
  override readonly data = load({
    orders: { pointer: "tradeCenter.lotsListCityHallCompany", companyId: this.options.companyId },
  });
  protected readonly place = "In the storage";

  protected openSale(order: CityOrder) {
    const { id: companyId, name: seller } = this.loaded.orders.seller.Company;
    const model = { ...order, seller, companyId };
    this.app.screens.modal("trade-center/sell-item-maria-company", { model });
  }
}
