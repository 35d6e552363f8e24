import { round } from "../../formats/numbers";
import { isNoSum, sumIn } from "../../models/amount";
import { stocksBuyout } from "../../templates/business/stocks-buyout";
import type { EventMap } from "../base/taps";
import { SharePriceView } from "./share-price-view";

interface Options {
  /** Whose shares the player wants to buy, and how many those are. */
  readonly userId: number | string;
  readonly stocksCount: number;
}

export default class InitiativeStocksBuyoutView extends SharePriceView<Options> {
  override title = "Stocks buyout";
  override get events(): EventMap {
    return { "change js-price": this.showAsRead };
  }

  protected template() {
    const { price, currency } = this;
    return stocksBuyout({ price, currency, total: this.total });
  }

  /** Nothing where the price can't be read. */
  get total(): number | undefined {
    return round(sumIn(this.price) * this.options.stocksCount) || undefined;
  }

  /** What the player reads is what will be sent. */
  showAsRead() {
    if (this.price.trim() && !isNoSum(this.price)) this.price = sumIn(this.price).toFixed(2);
    this.render();
  }

  protected proposePrice(price: string) {
    const { currency } = this;
    const { corporationId, userId: shareholderId, stocksCount: stockCount } = this.options;
    const offer = { corporationId, shareholderId, currency, price, stockCount };
    return this.propose("business.proposeStocksBuyout", offer);
  }

  /** The way there has served: what follows is up to the shareholder. */
  protected override leave() {
    const { corporationId } = this.options;
    this.app.screens.main("business/management", { corporationId });
  }
}
