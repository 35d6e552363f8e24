import type { CityOrder } from "../../requests/replies/city-orders";
import { load } from "../base/data-map";
import { CityOrdersView } from "./city-orders-view";

/** What the city buys of the player. */
export default class OrdersOfCityView extends CityOrdersView<object> {
  override readonly data = load({ orders: "tradeCenter.lotsListCityHall" });
  protected readonly place = "In the inventory";

  protected openSale(order: CityOrder) {
    const { seller } = this.loaded.orders;
    this.app.screens.modal("trade-center/sell-item-maria", { model: { ...order, seller } });
  }
}
