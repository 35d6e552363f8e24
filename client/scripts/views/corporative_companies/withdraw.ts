import { wordsOf } from "../../server/call";
import WithdrawView from "../business/withdraw";

/** Takes money out of a company for the corporation that owns it. */
export default class WithdrawForCorporationView extends WithdrawView {
  protected override readonly requests = {
    zd: "business.corporative_company.takeFundsZd",
    zg: "business.corporative_company.takeFundsZg",
  } as const;

  protected override async move(amount: string, how: { readonly busy: string }) {
    const reply = await super.move(amount, how);
    if (reply) {
      const msg = wordsOf(reply, "COMPANIES_COMPANY_FUNDS_TRANSFERED");
      this.app.screens.modal("common/success-popup", { msg });
    }
    return reply;
  }
}
