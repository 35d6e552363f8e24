import { wordsOf } from "../../server/call";
import AddFunds from "../business/add-funds";

/** Puts the city's money into one of its companies. */
export default class AddPublicFunds extends AddFunds {
  protected override readonly takesGold = false;

  /** It is not the player's money that counts. */
  protected override get balances() {
    return undefined;
  }

  protected override async move(amount: string) {
    const { companyId } = this.options;
    const reply = await this.send("cityHall.addFunds", { companyId, amount });
    if (!reply) return;
    this.back();
    this.showMessage(wordsOf(reply, "Account refilled"));
  }
}
