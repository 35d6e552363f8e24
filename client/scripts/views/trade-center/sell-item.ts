import type { MarketPrices } from "../../requests/replies/trade-center";
import { plain } from "../../templates/inventory/stored-item";
import { type NewLot, SaleFormView } from "./sale-form-view";

interface Options {
  readonly itemTypeId: number;
  readonly itemName: string;
  readonly itemAmount: number;
  readonly itemImage?: string;
  /** In percent. */
  readonly lotCommission: number;
  readonly itemCategoryId: string;
  readonly lots?: MarketPrices;
}

/** Puts up a lot of what the player owns. */
export default class SellItemView extends SaleFormView<Options> {
  protected get goods() {
    const { itemTypeId: id, itemName, itemAmount: available, itemImage, lots } = this.options;
    return { id, name: plain(itemName), available, image: itemImage, lots };
  }

  protected get commission() {
    return this.options.lotCommission;
  }

  protected async create(lot: NewLot) {
    if (!(await this.send("tradeCenter.createLot", { ...lot }))) return false;
    const { app, options } = this;
    app.attribution.milestone("lot");
    const label = `${lot.itemTypeId}: ${lot.amount}`;
    const price = Math.floor(Number(lot.price));
    app.ga("send", "event", "sell", options.itemCategoryId, label, price);
    return true;
  }
}
