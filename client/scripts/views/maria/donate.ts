import { donate } from "../../templates/maria/donate";
import type { EventMap, Tap } from "../base/taps";
import { FundsView } from "../business/funds-view";

interface Options {
  readonly cityId: number;
}

/** Gives the player's money to the city. */
export default class CityHallDonateView extends FundsView<Options> {
  override title = "Donations";
  protected override amount = "10.00";
  override get events(): EventMap {
    return { "change js-amount": this.settleAmount };
  }

  protected template() {
    return donate(this.funds);
  }

  protected override get balances() {
    return this.ownBalances;
  }

  /** Makes an amount with cents of whatever begins like a number. */
  settleAmount({ element }: Tap) {
    const typed = Number.parseFloat((element as HTMLInputElement).value);
    this.amount = Math.max(0, typed || 0).toFixed(2);
    this.render();
  }

  /** The player goes on at once; the thanks come when the money is there. */
  protected async move(typed: string) {
    const { cityId } = this.options;
    const { currency } = this;
    const amount = Number(typed).toFixed(2);
    const sent = this.send("cityHall.donate", { cityId, amount, currency });
    this.back();
    const reply = await sent;
    if (!reply) return;
    this.app.ga("send", "event", "city hall", "donation", currency, Number(amount));
    this.showSuccess(reply, "Account refilled");
  }
}
