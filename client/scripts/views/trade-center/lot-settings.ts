import { extraCommission, priceIn } from "../../models/lot-sums";
import { lotCurrencies } from "../../requests/replies/lots";
import type { OwnLot } from "../../requests/replies/trade-center";
import { wordsOf } from "../../server/call";
import { isGold } from "../../templates/parts/money";
import { lotSettings } from "../../templates/trade-center/lot-settings";
import { CurrencySwitch } from "../base/currency-switch";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { TypedPrice } from "./typed-price";

interface Options {
  readonly model: OwnLot;
  /** In percent. */
  readonly commission: number;
  /** The company whose lot it is; missing for one of the player's own. */
  readonly companyId?: number;
}

/** Changes the price of a lot of things. */
export default class LotSettingsView extends QMItemView<Options> {
  override title = "Edit the lot";
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return {
      "input js-items-price": this.#price.type,
      "click o-switcher": this.#currency.change,
      "click js-change-lot": this.changeLot,
    };
  }

  readonly #price = new TypedPrice(this, this.options.model.price);
  readonly #currency = new CurrencySwitch(this, () =>
    isGold(this.options.model.currency) ? "zg" : "zd",
  );

  protected template() {
    const { model, commission } = this.options;
    const lot = { number: model.number, price: Number(model.price), commission };
    const price = this.#price.text;
    const currency = this.#currency.current;
    const hasNewCurrency = lotCurrencies[currency] !== model.currency;
    return lotSettings({
      lot: model,
      price,
      currency,
      commission: extraCommission(lot, priceIn(price), hasNewCurrency),
    });
  }

  async changeLot() {
    const price = this.#price.checked();
    if (!price) return;
    const { model, companyId } = this.options;
    const currency = lotCurrencies[this.#currency.current];
    const lot = { exchangeId: model.id, price: Number(price), currency };
    const reply = companyId
      ? await this.send("tradeCenter.editCompanyLot", { ...lot, companyId })
      : await this.send("tradeCenter.editLot", lot);
    if (!reply) return;
    this.back();
    this.showMessage(wordsOf(reply, "Lot edited"));
  }
}
