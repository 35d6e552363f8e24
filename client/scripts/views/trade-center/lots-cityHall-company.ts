import type { CityOrder } from "../../requests/replies/city-orders";
import { load } from "../base/data-map";
import { CityOrdersView } from "./city-orders-view";

interface Options {
  readonly companyId: string;
}

/** What the city buys of a company. */
export default class cityHallCompany extends CityOrdersView<Options> {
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
