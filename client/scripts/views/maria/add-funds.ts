/*
 * Moves an amount that the player types from the city to one of its companies, with the template
 * that ordinary companies use too. The typed sum is kept in a TypedSum, which also checks it
 * before the request.
 */
import { wordsOf } from "../../server/call";
import { addFunds } from "../../templates/business/add-funds";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import type { CompanyOptions } from "../business/company-frame";
import { TypedSum } from "../business/typed-sum";

/** Puts the city's money, which is in dAdizuro, into one of its companies. */
export default class AddPublicFunds extends QMItemView<CompanyOptions> {
  override title = "Refill";
  override get events(): EventMap {
    return { "input js-amount": this.#amount.type, "click js-apply": this.addFunds };
  }

  readonly #amount = new TypedSum(this, { text: "10" });

  protected template() {
    return addFunds({ amount: this.#amount.text, currency: "zd", takesGold: false });
  }

  async addFunds() {
    const amount = this.#amount.checked();
    if (!amount) return;
    const { companyId } = this.options;
    const reply = await this.send("cityHall.addFunds", { companyId, amount });
    if (!reply) return;
    // The dialog is closed first, so that the message opens over the screen below it.
    this.back();
    this.showMessage(wordsOf(reply, "Account refilled"));
  }
}
