/*
 * Proposes to a corporation's shareholders that dividends be paid. A typed sum, starting at 10.00,
 * and a currency switch hold the input and feed both the template and the proposal.
 */
import { withPoint } from "../../models/amount";
import { sharePrice } from "../../templates/business/share-price";
import { CurrencySwitch } from "../base/currency-switch";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";
import { ProposalView } from "./proposal-view";

export default class InitiativeDividendsView extends ProposalView {
  override title = "Payment of dividends";
  override get events(): EventMap {
    return { "input js-price": this.#price.type, "click o-switcher": this.#currency.change };
  }

  readonly #price = new Typed(this, { text: "10.00" });
  readonly #currency = new CurrencySwitch(this);

  protected template() {
    return sharePrice({ price: this.#price.text, currency: this.#currency.current });
  }

  protected saveProposal() {
    // Stops before anything is sent if the text is no sum; only text that passed is converted by
    // withPoint and proposed.
    if (!this.isSum(this.#price.text)) return;
    const amount = withPoint(this.#price.text);
    const currency = this.#currency.current;
    const { corporationId } = this.options;
    return this.propose("business.proposeDividents", { amount, currency, corporationId });
  }
}
