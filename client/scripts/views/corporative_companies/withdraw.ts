import WithdrawView from "../business/withdraw";

/** Takes money out of a company for the corporation that owns it. */
export default class WithdrawForCorporationView extends WithdrawView {
  protected override readonly requests = {
    zd: "business.corporative_company.takeFundsZd",
    zg: "business.corporative_company.takeFundsZg",
  } as const;

  override async takeFunds() {
    const reply = await super.takeFunds();
    if (reply) this.showSuccess(reply, "COMPANIES_COMPANY_FUNDS_TRANSFERED");
    return reply;
  }
}
