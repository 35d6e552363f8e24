import { sumAtStart } from "../../models/amount";
import type { Currency } from "../../requests/contract";
import { licenseSettings, priceText } from "../../templates/job/license-settings";
import { load } from "../base/data-map";
import { fieldValue, setFieldValue, typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly licenseId: string;
}

/** What others pay for a treatment or a training. */
export default class LicenseSettingsView extends QMItemView<Options> {
  override title = "License parameters";
  override readonly data = load({ licensesInfo: "work.licenses.info" });
  override get events(): EventMap {
    return {
      "click o-switcher": this.changeCurrency,
      "change js-price": this.changePrice,
      "submit js-license-settings": this.saveChanges,
    };
  }

  #currency: Currency | undefined;

  protected template() {
    const { licence, currency } = this;
    return licenseSettings({ ...licence, currency });
  }

  get licence() {
    const { doctor, coach } = this.loaded.licensesInfo;
    const isCoach = coach.id === Number(this.options.licenseId);
    return { ...(isCoach ? coach : doctor), type: isCoach ? "coach" : "doctor" } as const;
  }

  get currency() {
    return this.#currency ?? this.licence.currency ?? "zg";
  }

  changeCurrency() {
    this.#currency = this.currency === "zg" ? "zd" : "zg";
    this.render();
  }

  /** Shows the price that will be saved. */
  changePrice(tap: Tap) {
    setFieldValue(tap, this.#priceIn(fieldValue(tap)));
  }

  async saveChanges(tap: Tap) {
    const { currency } = this;
    const { licenseId } = this.options;
    const changes = { licenseId, currency, price: this.#priceIn(typedIn(tap, "price")) };
    if (await this.send("work.licenses.updateSettings", changes)) this.back();
  }

  /** What is no number stands for the price as it was. */
  #priceIn(typed: string) {
    const price = sumAtStart(typed);
    return Number.isNaN(price) ? priceText(this.licence.price) : price.toFixed(2);
  }
}
