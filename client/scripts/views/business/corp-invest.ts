/*
 * Joins three helpers into one form: the typed sum, the currency switch and the player's balances.
 * The template draws their current state, and applying reads the sum and the currency from them
 * again at that moment.
 */
import { refill } from "../../templates/business/refill";
import { CurrencySwitch } from "../base/currency-switch";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import type { CorporationOptions } from "./corporation-tab-view";
import { OwnBalances } from "./own-balances";
import { TypedSum } from "./typed-sum";

/**
 * The keys are the currency switch's own values, so the current currency picks the request
 * directly; a new currency needs an entry here.
 */
const requests = {
  zd: "business.corporationInvestZd",
  zg: "business.corporationInvestZg",
} as const;

/** Puts the player's own money into a corporation. The form stays open: more may follow. */
export default class CorpInvestView extends QMItemView<CorporationOptions> {
  override title = "Investment";
  override get events(): EventMap {
    return {
      "input js-amount": this.#amount.type,
      "click o-switcher": this.#currency.change,
      "click js-apply": this.invest,
    };
  }

  readonly #amount = new TypedSum(this, { text: "10" });
  readonly #currency = new CurrencySwitch(this);
  readonly #balances = new OwnBalances(this);

  protected template() {
    return refill({
      amount: this.#amount.text,
      currency: this.#currency.current,
      balances: this.#balances.current,
    });
  }

  async invest() {
    const amount = this.#amount.checked();
    // A sum that fails the check comes back falsy, and nothing is sent.
    if (!amount) return;
    const { corporationId } = this.options;
    const currency = this.#currency.current;
    const how = { shownBy: this.app.shortInfo.view };
    await this.send(requests[currency], { corporationId, amount }, how);
  }
}
