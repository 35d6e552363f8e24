import { keepPrice } from "../../models/lot-sums";
import type { Currency, Reply } from "../../requests/contract";
import { type LotCurrency, lotCurrencies } from "../../requests/replies/trade-center";
import { wordsOf } from "../../server/call";
import { isGold } from "../../templates/parts/money";
import { scene } from "../../templates/parts/scene";
import { type LotToChange, lotSettings } from "../../templates/trade-center/lot-settings";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { precisionCheck } from "../common/precision-check";

export interface LotChange {
  readonly exchangeId: number;
  readonly price: number;
  readonly currency: LotCurrency;
}

interface LotOptions {
  readonly model: LotToChange;
}

/** The base of the forms that change the price of a lot on the market, be it of things or of shares. */
export abstract class ChangeLotView<Options extends LotOptions> extends QMItemView<Options> {
  override title = "Edit the lot";
  override get events(): EventMap {
    return {
      "input js-items-price": this.typePrice,
      "click o-switcher": this.changeCurrency,
      "click js-change-lot": this.changeLot,
    };
  }

  protected price = Number(this.options.model.price).toFixed(2);
  protected currency: Currency = isGold(this.options.model.currency) ? "zg" : "zd";

  /** What the change costs as it stands; missing where nobody knows. */
  protected get commission(): number | undefined {
    return undefined;
  }

  /** Sends the change, with the button `js-change-lot` busy, and gives the reply once it is accepted. */
  protected abstract change(lot: LotChange): Promise<Reply | undefined>;

  protected override scene() {
    return scene({ isLow: true });
  }

  protected template() {
    const { price, currency, commission, busy } = this;
    return lotSettings({ lot: this.options.model, price, currency, commission, busy });
  }

  typePrice({ element }: Tap) {
    this.price = keepPrice((element as HTMLInputElement).value);
    this.render();
  }

  changeCurrency() {
    this.currency = this.currency === "zd" ? "zg" : "zd";
    this.render();
  }

  async changeLot() {
    const price = /\d/.test(this.price) ? this.price : Number.NaN;
    if (!precisionCheck(price, this)) return;
    const reply = await this.change({
      exchangeId: this.options.model.id,
      price: Number(price),
      currency: lotCurrencies[this.currency],
    });
    if (!reply) return;
    this.back();
    this.showMessage(wordsOf(reply, "Lot edited"));
  }
}
