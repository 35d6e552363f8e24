/*
 * Renders the gifts that the code screen hands over as `resultData`; the rest of its behaviour is
 * inherited from the reward view.
 */
import type { CodeGifts } from "../../requests/replies/bonuses";
import { redeemCodePopup } from "../../templates/shop/redeem-code-popup";
import { RewardView } from "../common/reward-view";

/** Tells what a code was good for. */
export default class RedeemCodePopupView extends RewardView<{ readonly resultData: CodeGifts }> {
  protected template() {
    return redeemCodePopup(this.options.resultData);
  }
}
