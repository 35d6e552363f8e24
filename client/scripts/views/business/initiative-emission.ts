/*
 * Proposes an issue of shares and shows what it would cost while the player types. The price is
 * loaded once; each input stores the text and recalculates the cost from that price. Saving sends
 * the typed text and not the cost, so a proposal works even if the price never arrived.
 */
import { round } from "../../formats/numbers";
import { isNoNumber } from "../../models/amount";
import { emission } from "../../templates/business/emission";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { ProposalView } from "./proposal-view";

export default class InitiativeEmissionView extends ProposalView {
  override title = "Issue of shares";
  /** Shares can be proposed without knowing their price. */
  override readonly data = load({
    emission: async () => (await this.app.server.ask("business.getEmissionPrice", {})).reply,
  });
  override get events(): EventMap {
    return { "input js-amount": this.calculatePrice };
  }

  #amount = "";
  #cost = 0;

  protected template() {
    // Without a loaded price this gives undefined instead of a cost of 0, so the template can tell
    // an unknown cost from a free one.
    const cost = this.loaded.emission && this.#cost;
    return emission({ amount: this.#amount, cost });
  }

  /** What can't be read as a number leaves the cost as it was. */
  calculatePrice(tap: Tap) {
    this.#amount = fieldValue(tap);
    const { price = 0 } = this.loaded.emission?.emission_price ?? {};
    // The price applies to a thousand shares: at a price of 2.5, an amount of 400 costs 2.5 * 400
    // / 1000 = 1. The result is rounded to 8 decimals.
    if (!isNoNumber(this.#amount)) this.#cost = round((price * Number(this.#amount)) / 1000, 8);
    this.render();
  }

  protected saveProposal() {
    const amount = this.#amount;
    const { corporationId } = this.options;
    // Empty input is handled first, so that it gets its own message and not the one about digits.
    if (!amount) return this.showMessage(tr("You haven't input anything"));
    if (isNoNumber(amount)) return this.showMessage(tr("The amount may consist only of digits"));
    return this.propose("business.proposeEmmision", { corporationId, amount });
  }
}
