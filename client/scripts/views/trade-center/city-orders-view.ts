import { replace } from "../../formats/strings";
import type { CityOrder } from "../../requests/replies/city-orders";
import { plain } from "../../templates/inventory/stored-item";
import { cityOrders } from "../../templates/trade-center/city-orders";
import { tr, withColon } from "../../texts";
import type { DataFor } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Orders {
  readonly city: string;
  readonly exchanges: readonly CityOrder[];
}

/** The base of the lists of what the city buys, of a player or of a company. */
export abstract class CityOrdersView<Options extends object> extends QMItemView<Options> {
  override title = "Purchasing city hall";
  override readonly hasLowScene = true;
  abstract override readonly data: DataFor<{ readonly orders: Orders }>;
  override get events(): EventMap {
    return { "click js-sell-to-city": this.sell };
  }

  /** Says where the seller's things lie. */
  protected abstract readonly place: string;
  /** Asks how many to sell. */
  protected abstract openSale(order: CityOrder): void;

  protected template() {
    return cityOrders({ orders: this.loaded.orders.exchanges, place: tr(this.place) });
  }

  protected override loadedTitle() {
    return `${withColon(tr("Purchasing city hall"))} ${this.loaded.orders.city}`;
  }

  sell({ element }: Tap) {
    const lotId = Number(element.dataset.lotId);
    const order = this.loaded.orders.exchanges.find(({ id }) => id === lotId);
    if (!order) return;
    if (order.user_count < 1)
      return this.showMessage(
        replace({ "{item}": plain(order.name) }, tr("You do not have {item} for sale")),
      );
    this.openSale(order);
  }
}
