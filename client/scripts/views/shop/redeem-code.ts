/*
 * Sends the typed code to the server and opens a popup with the gifts it brought. The typed text
 * lives in `#code`, from which both the template and `redeem` read.
 */
import { redeemCode } from "../../templates/shop/redeem-code";
import { shopTabs } from "../../templates/shop/shop-tabs";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";

/** Takes the codes of presents. */
export default class RedeemCode extends QMItemView {
  override title = "Shop";
  /** A code works once, however often it is sent. */
  override readonly tabs = shopTabs;
  override get events(): EventMap {
    return { "input js-code": this.#code.type, "click js-redeem-code": this.redeem };
  }

  readonly #code = new Typed(this);

  protected template() {
    return redeemCode({ code: this.#code.text });
  }

  async redeem() {
    const code = this.#code.text;
    if (!code) return this.showMessage(tr("Enter code"));
    const resultData = await this.send("user.redeem_code", { code });
    // Without a result the field keeps its text, so the player can correct it or try again.
    if (!resultData) return;
    // Emptied before rendering, because the template fills the field from this text.
    this.#code.text = "";
    this.render();
    this.app.screens.modal("shop/redeem-code-popup", { resultData });
  }
}
