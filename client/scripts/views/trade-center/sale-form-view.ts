import { amountToSell, keepPrice } from "../../models/lot-sums";
import type { Currency } from "../../requests/contract";
import { type LotCurrency, lotCurrencies } from "../../requests/replies/trade-center";
import { scene } from "../../templates/parts/scene";
import { type Goods, saleForm } from "../../templates/trade-center/sale-form";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { precisionCheck } from "../common/precision-check";

export interface NewLot {
  readonly itemTypeId: number;
  readonly amount: string;
  readonly price: string;
  readonly currency: LotCurrency;
}

/** The base of the forms that put up a lot of things: the player's own, a company's, a corporation's. */
export abstract class SaleFormView<Options extends object> extends QMItemView<Options> {
  override title = "New lot";
  override get events(): EventMap {
    return {
      "input js-items-amount": this.typeAmount,
      "input js-items-price": this.typePrice,
      "click o-switcher": this.changeCurrency,
      "click js-create-lot": this.createLot,
    };
  }

  /** True: a tap on the goods, with the hook `js-select`, is there to choose others. */
  protected readonly canChoose: boolean = false;
  protected amount = "";
  #price = "";
  #currency: Currency = "zd";

  /** What is for sale; missing until the player has chosen it. */
  protected abstract get goods(): Goods | undefined;
  /** In percent of what the lot is to bring. */
  protected abstract get commission(): number;
  /** Sends the lot, with the button `js-create-lot` busy; true once it is accepted. */
  protected abstract create(lot: NewLot): Promise<boolean>;

  protected override scene() {
    return scene({ isLow: true });
  }

  protected template() {
    const { goods, canChoose, commission, busy } = this;
    const typed = { amount: this.amount, price: this.#price, currency: this.#currency };
    return saleForm({ goods, canChoose, commission, ...typed, busy });
  }

  typeAmount({ element }: Tap) {
    this.amount = (element as HTMLInputElement).value;
    this.limitAmount();
    this.render();
  }

  /** There is no more to sell than the seller has. */
  protected limitAmount() {
    if (this.goods) this.amount = amountToSell(this.amount, this.goods.available);
  }

  typePrice({ element }: Tap) {
    this.#price = keepPrice((element as HTMLInputElement).value);
    this.render();
  }

  changeCurrency() {
    this.#currency = this.#currency === "zd" ? "zg" : "zd";
    this.render();
  }

  async createLot() {
    const price = /\d/.test(this.#price) ? this.#price : "0";
    if (!precisionCheck(price, this)) return;
    const itemTypeId = this.goods?.id ?? 0;
    const currency = lotCurrencies[this.#currency];
    if (await this.create({ itemTypeId, amount: this.amount || "0", price, currency })) this.back();
  }
}
