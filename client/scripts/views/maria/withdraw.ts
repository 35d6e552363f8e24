import { percentOf, sumIn } from "../../models/amount";
import { withdraw } from "../../templates/business/withdraw";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { TypedSum } from "../business/typed-sum";
import type { WithdrawOptions } from "../business/withdraw";

/** Takes money, which is in dAdizuro, out of a company for the city that owns it. */
export default class WithdrawForCityView extends QMItemView<WithdrawOptions> {
  override title = "Withdrawals";
  override get events(): EventMap {
    return { "input js-amount": this.#amount.type, "click js-apply": this.takeFunds };
  }

  readonly #amount = new TypedSum(this);

  protected template() {
    const amount = this.#amount.text;
    const { withdrawTax: rate = 0 } = this.options;
    const taxes = Math.round(percentOf(sumIn(amount) || 0, rate));
    return withdraw({ amount, currency: "zd", takesGold: false }, { rate, taxes });
  }

  async takeFunds() {
    const amount = this.#amount.checked();
    if (!amount) return;
    const { companyId } = this.options;
    const reply = await this.send("cityHall.takeFunds", { companyId, amount });
    if (!reply) return;
    // The status header, which tells of the player's own money, stays as it is.
    this.#amount.text = "";
    this.render();
    this.showSuccess(reply);
  }
}
