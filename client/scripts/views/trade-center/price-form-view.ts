import { keepPrice, settledPrice } from "../../models/lot-sums";
import type { Currency } from "../../requests/contract";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The base of the forms that ask for a price. */
export abstract class PriceFormView<Options extends object> extends QMItemView<Options> {
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return { "input js-items-price": this.typePrice, "click o-switcher": this.changeCurrency };
  }

  /** As it was typed. */
  protected price = "";
  protected currency: Currency = "zd";

  /** Takes the place of a price that is none. */
  protected get fallbackPrice(): string {
    return "0.00";
  }

  typePrice(tap: Tap) {
    this.price = keepPrice(fieldValue(tap));
    this.render();
  }

  /** For forms that write a price in cents once the player has typed it. */
  settlePrice(tap: Tap) {
    this.price = settledPrice(fieldValue(tap), this.fallbackPrice);
    this.render();
  }

  changeCurrency() {
    this.currency = this.currency === "zd" ? "zg" : "zd";
    this.render();
  }
}
