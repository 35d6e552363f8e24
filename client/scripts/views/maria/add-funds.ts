import { wordsOf } from "../../server/call";
import { addFunds } from "../../templates/business/add-funds";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";
import type { CompanyOptions } from "../business/company-frame";
import { sumToMove } from "../business/funds";

/** Puts the city's money, which is in dAdizuro, into one of its companies. */
export default class AddPublicFunds extends QMItemView<CompanyOptions> {
  override title = "Refill";
  override get events(): EventMap {
    return { "input js-amount": this.#amount.type, "click js-apply": this.addFunds };
  }

  readonly #amount = new Typed(this, { text: "10" });

  protected template() {
    return addFunds({ amount: this.#amount.text, currency: "zd", takesGold: false });
  }

  async addFunds() {
    const amount = sumToMove(this, this.#amount.text);
    if (!amount) return;
    const { companyId } = this.options;
    const reply = await this.send("cityHall.addFunds", { companyId, amount });
    if (!reply) return;
    this.back();
    this.showMessage(wordsOf(reply, "Account refilled"));
  }
}
