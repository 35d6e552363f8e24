import WithdrawView from "../business/withdraw";

/** Takes money out of a company for the city that owns it. */
export default class WithdrawForCityView extends WithdrawView {
  protected override readonly takesGold = false;

  protected override get taxes() {
    return Math.round(super.taxes);
  }

  protected override async move(amount: string) {
    const { companyId } = this.options;
    const reply = await this.send("cityHall.takeFunds", { companyId, amount });
    if (!reply) return;
    // The status header, which tells of the player's own money, stays as it is.
    this.amount = "";
    this.render();
    this.showSuccess(reply);
    return reply;
  }
}
