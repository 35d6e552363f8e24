import type { Pointer } from "../../requests";
import type { Currency } from "../../requests/contract";
import { addFunds } from "../../templates/business/add-funds";
import type { CompanyOptions } from "./company-frame";
import { FundsView } from "./funds-view";

/** Puts the player's money into a company. */
export default class AddFunds extends FundsView<CompanyOptions> {
  override title = "Refill";
  protected override amount = "10";
  protected readonly requests: Readonly<
    Record<Currency, Extract<Pointer, `business.${string}addFundsZ${"d" | "g"}`>>
  > = { zd: "business.addFundsZd", zg: "business.addFundsZg" };

  protected template() {
    return addFunds(this.funds);
  }

  protected override get balances() {
    return this.ownBalances;
  }

  protected move(amount: string): Promise<unknown> {
    const { companyId } = this.options;
    const request = this.requests[this.currency];
    return this.send(request, { companyId, amount }, { shownBy: this.app.shortInfo.view });
  }
}
