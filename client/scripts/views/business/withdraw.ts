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

  protected template() {
    return withdraw(this.funds, Number(this.options.withdrawTax) || 0);
  }

  protected move(amount: string, how: { readonly busy: string }) {
    const { companyId } = this.options;
    const request = this.currency === "zd" ? "business.takeFundsZd" : "business.takeFundsZg";
    return this.send(request, { companyId, amount }, { ...how, shownBy: this.app.shortInfo.view });
  }
}
