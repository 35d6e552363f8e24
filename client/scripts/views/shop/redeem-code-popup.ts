import type { CodeGifts } from "../../requests/replies/bonuses";
import { redeemCodePopup } from "../../templates/shop/redeem-code-popup";
import { QMItemView } from "../base/item-view";

/** Tells what a code was good for. */
export default class RedeemCodePopupView extends QMItemView<{ readonly resultData: CodeGifts }> {
  protected template() {
    return redeemCodePopup(this.options.resultData);
  }

  override initialize() {
    super.initialize();
    this.app.shortInfo.receive(this);
  }
}
