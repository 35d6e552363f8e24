import { partyDonation } from "../../templates/parties/donate";
import { FundsView } from "../business/funds-view";

interface Options {
  readonly partyId: string;
}

/** Puts the player's own money into the treasury of a party. */
export default class PartyDonateView extends FundsView<Options> {
  override title = "Depositing";
  protected override amount = "10.00";

  protected template() {
    return partyDonation(this.funds);
  }

  protected override get balances() {
    return this.ownBalances;
  }

  protected async move(typed: string, how: { readonly busy: string }) {
    const { currency } = this;
    const donation = { partyId: this.options.partyId, amount: Number(typed).toFixed(2), currency };
    const reply = await this.send("party.treasure.donate", donation, how);
    if (!reply) return;
    this.back();
    this.showSuccess(reply, "Account refilled");
  }
}
