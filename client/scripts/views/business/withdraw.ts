import { percentOf, sumIn } from "../../models/amount";
import type { Pointer } from "../../requests";
import type { Currency } from "../../requests/contract";
import { withdraw } from "../../templates/business/withdraw";
import type { CompanyOptions } from "./company-frame";
import { FundsView } from "./funds-view";

interface Options extends CompanyOptions {
  /** In percent. */
  readonly withdrawTax?: number | string | undefined;
}

/** Takes money out of a company; its city has a share of it. */
export default class WithdrawView extends FundsView<Options> {
  override title = "Withdrawals";
  protected readonly requests: Readonly<
    Record<Currency, Extract<Pointer, `business.${string}takeFundsZ${"d" | "g"}`>>
  > = { zd: "business.takeFundsZd", zg: "business.takeFundsZg" };

  protected template() {
    return withdraw(this.funds, { rate: this.#taxRate, taxes: this.taxes });
  }

  get #taxRate(): number {
    return Number(this.options.withdrawTax) || 0;
  }

  /** What the city has of the sum. */
  protected get taxes(): number {
    return percentOf(sumIn(this.amount) || 0, this.#taxRate);
  }

  protected move(amount: string) {
    const { companyId } = this.options;
    const request = this.requests[this.currency];
    return this.send(request, { companyId, amount }, { shownBy: this.app.shortInfo.view });
  }
}
