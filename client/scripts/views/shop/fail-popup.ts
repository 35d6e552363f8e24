import { failPopup } from "../../templates/shop/fail-popup";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

const refreshesEvery = 30_000;

/** The player has paid and has not got it yet: here it can be taken up again at once. */
export default class ShopFailPopup extends QMItemView<{ readonly msg: string }> {
  override isNews = true;
  override get events(): EventMap {
    return { "click js-refresh": this.refresh };
  }

  canRefresh = true;

  protected template() {
    return failPopup({ msg: this.options.msg, canRefresh: this.canRefresh });
  }

  async refresh() {
    if (!this.canRefresh) return;
    this.canRefresh = false;
    this.render();
    setTimeout(() => {
      this.canRefresh = true;
      this.render();
    }, refreshesEvery);
    (await this.app.paymentsService.load()).refresh();
  }
}
