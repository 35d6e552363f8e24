/*
 * Edits the price and currency of one licence, chosen by the `licenseId` option from the loaded
 * doctor and coach licences. The currency lives in the switch and the price in the form field
 * until saving, when both go out in one request. The same parsing serves the field's change and
 * the save, so the price shown matches the one sent.
 */
import { sumAtStart } from "../../models/amount";
import { licenseSettings, priceText } from "../../templates/job/license-settings";
import { CurrencySwitch } from "../base/currency-switch";
import { load } from "../base/data-map";
import { fieldValue, setFieldValue, typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly licenseId: number;
}

/** What others pay for a treatment or a training. */
export default class LicenseSettingsView extends QMItemView<Options> {
  override title = "License parameters";
  override readonly data = load({ licensesInfo: "work.licenses.info" });
  override get events(): EventMap {
    return {
      "click o-switcher": this.#currency.change,
      "change js-price": this.changePrice,
      "submit js-license-settings": this.saveChanges,
    };
  }

  /**
   * The starting currency is given as a function because `licence` needs loaded data, which a
   * field initialiser can't count on.
   */
  readonly #currency = new CurrencySwitch(this, () => this.licence.currency ?? "zg");

  protected template() {
    // `currency` comes after the spread so that the switch's choice replaces the licence's stored
    // one.
    return licenseSettings({ ...this.licence, currency: this.#currency.current });
  }

  get licence() {
    const { doctor, coach } = this.loaded.licensesInfo;
    // Any id other than the coach licence's selects the doctor licence.
    const isCoach = coach.id === this.options.licenseId;
    return { ...(isCoach ? coach : doctor), type: isCoach ? "coach" : "doctor" } as const;
  }

  /** Shows the price that will be saved. */
  changePrice(tap: Tap) {
    setFieldValue(tap, this.#priceIn(fieldValue(tap)));
  }

  async saveChanges(tap: Tap) {
    const { licenseId } = this.options;
    const currency = this.#currency.current;
    const changes = { licenseId, currency, price: this.#priceIn(typedIn(tap, "price")) };
    // The screen is left only after a truthy reply; otherwise the form stays open.
    if (await this.send("work.licenses.updateSettings", changes)) this.back();
  }

  /** What is no number stands for the price as it was. */
  #priceIn(typed: string) {
    // A parsed 12.5 becomes "12.50", while NaN brings back the text of the stored price.
    const price = sumAtStart(typed);
    return Number.isNaN(price) ? priceText(this.licence.price) : price.toFixed(2);
  }
}
