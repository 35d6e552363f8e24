import { redeemCode } from "../../templates/shop/redeem-code";
import { shopTabs } from "../../templates/shop/shop-tabs";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** Takes the codes of presents. */
export default class RedeemCode extends QMItemView {
  override title = "Shop";
  /** A code works once, however often it is sent. */
  override readonly holdsWriting = true;
  override readonly tabs = shopTabs;
  override get events(): EventMap {
    return { "input js-code": this.typeCode, "click js-redeem-code": this.redeem };
  }

  #code = "";

  protected template() {
    return redeemCode({ code: this.#code });
  }

  typeCode(tap: Tap) {
    this.#code = fieldValue(tap);
  }

  async redeem() {
    const code = this.#code;
    if (!code) return this.showMessage(tr("Enter code"));
    const resultData = await this.send("user.redeem_code", { code });
    if (!resultData) return;
    this.#code = "";
    this.render();
    this.app.screens.modal("shop/redeem-code-popup", { resultData });
  }
}
