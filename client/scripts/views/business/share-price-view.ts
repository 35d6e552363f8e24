import { isNoSum, withPoint } from "../../models/amount";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import type { EventMap, Tap } from "../base/taps";
import { ProposalView } from "./proposal-view";

/** The base of proposals that name an amount for each share. */
export abstract class SharePriceView<Extra extends object = object> extends ProposalView<Extra> {
  override get events(): EventMap {
    return {
      "input js-price": this.changePrice,
      "click o-switcher": this.changeCurrency,
    };
  }

  /** As it was typed. */
  protected price = "10.00";
  protected currency: Currency = "zd";

  /** Proposes a price that the game server can read. */
  protected abstract proposePrice(price: string): unknown;

  changePrice(tap: Tap) {
    this.price = fieldValue(tap);
    this.render();
  }

  changeCurrency() {
    this.currency = this.currency === "zd" ? "zg" : "zd";
    this.render();
  }

  protected saveProposal() {
    const { price } = this;
    if (!price) return this.showMessage(tr("You haven't input anything"));
    if (isNoSum(price)) return this.showMessage(tr("The amount may consist only of digits"));
    return this.proposePrice(withPoint(price));
  }
}
