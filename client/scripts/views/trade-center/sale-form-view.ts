import { amountToSell } from "../../models/lot-sums";
import { type LotCurrency, lotCurrencies } from "../../requests/replies/lots";
import { type Goods, saleForm } from "../../templates/trade-center/sale-form";
import { fieldValue } from "../base/forms";
import type { Tap } from "../base/taps";
import { LotFormView } from "./lot-form-view";

export interface NewLot {
  readonly itemTypeId: number;
  readonly amount: string;
  readonly price: string;
  readonly currency: LotCurrency;
}

/** The base of the forms that put up a lot of things: the player's own, a company's, a corporation's. */
export abstract class SaleFormView<Options extends object> extends LotFormView<Options> {
  /** True: a tap on the goods, with the hook `js-select`, is there to choose others. */
  protected readonly canChoose: boolean = false;

  /** What is for sale; missing until the player has chosen it. */
  protected abstract get goods(): Goods | undefined;
  /** In percent of what the lot is to bring. */
  protected abstract get commission(): number;
  /** Sends the lot; true once it is accepted. */
  protected abstract create(lot: NewLot): Promise<boolean>;

  protected template() {
    const { goods, canChoose, commission, amount, price, currency } = this;
    return saleForm({ goods, canChoose, commission, amount, price, currency });
  }

  override typeAmount(tap: Tap) {
    this.amount = fieldValue(tap);
    this.limitAmount();
    this.render();
  }

  /** There is no more to sell than the seller has. */
  protected limitAmount() {
    if (this.goods) this.amount = amountToSell(this.amount, this.goods.available);
  }

  protected putUp(price: string) {
    const itemTypeId = this.goods?.id ?? 0;
    const currency = lotCurrencies[this.currency];
    return this.create({ itemTypeId, amount: this.amount || "0", price, currency });
  }
}
