import { round } from "../../formats/numbers";
import { isNoSum, sumIn, withPoint } from "../../models/amount";
import { stocksBuyout } from "../../templates/business/stocks-buyout";
import { CurrencySwitch } from "../base/currency-switch";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";
import { ProposalView } from "./proposal-view";

interface Options {
  /** Whose shares the player wants to buy, and how many those are. */
  readonly userId: number;
  readonly stocksCount: number;
}

/** What the player reads is what will be sent. */
const asRead = (price: string) =>
  price.trim() && !isNoSum(price) ? sumIn(price).toFixed(2) : price;

export default class InitiativeStocksBuyoutView extends ProposalView<Options> {
  override title = "Stocks buyout";
  override get events(): EventMap {
    return {
      "input js-price": this.#price.type,
      "change js-price": this.#price.settle,
      "click o-switcher": this.#currency.change,
    };
  }

  readonly #price = new Typed(this, { text: "10.00", correct: asRead });
  readonly #currency = new CurrencySwitch(this);

  protected template() {
    const price = this.#price.text;
    return stocksBuyout({ price, currency: this.#currency.current, total: this.total });
  }

  /** Nothing where the price can't be read. */
  get total(): number | undefined {
    return round(sumIn(this.#price.text) * this.options.stocksCount) || undefined;
  }

  protected saveProposal() {
    if (!this.isSum(this.#price.text)) return;
    const { corporationId, userId: shareholderId, stocksCount: stockCount } = this.options;
    return this.propose("business.proposeStocksBuyout", {
      corporationId,
      shareholderId,
      currency: this.#currency.current,
      price: withPoint(this.#price.text),
      stockCount,
    });
  }

  /** The way there has served: what follows is up to the shareholder. */
  protected override leave() {
    const { corporationId } = this.options;
    this.leadOn(() => this.app.screens.main("business/management", { corporationId }));
  }
}
