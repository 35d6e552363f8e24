import { round } from "../../formats/numbers";
import { corpInvest } from "../../templates/business/corp-invest";
import type { CorporationOptions } from "./corporation-tab-view";
import { FundsView } from "./funds-view";

const requests = {
  zd: "business.corporationInvestZd",
  zg: "business.corporationInvestZg",
} as const;

/** Puts the player's own money into a corporation. */
export default class CorpInvestView extends FundsView<CorporationOptions> {
  override title = "Investment";
  protected override amount = "10";

  /** Since the screen has opened. */
  #invested = { zd: 0, zg: 0 };

  protected template() {
    return corpInvest(this.funds);
  }

  protected override get balances() {
    return this.ownBalances;
  }

  protected async move(amount: string) {
    const { currency } = this;
    const { corporationId } = this.options;
    const header = this.app.shortInfo.view;
    const goods = { corporationId, amount };
    if (!(await this.send(requests[currency], goods, { shownBy: header }))) return;
    const total = round(this.#invested[currency] + Number(amount));
    this.#invested = { ...this.#invested, [currency]: total };
  }

  override jsBack() {
    const invested = this.#invested;
    this.back({ needReload: false, tell: (below) => below.trigger("refresh:balance", invested) });
  }
}
