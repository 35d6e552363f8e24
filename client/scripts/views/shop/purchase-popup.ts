import { onServer } from "../../models/server-address";
import type { Goods } from "../../requests/replies/shop";
import type { CallError } from "../../server/call";
import { purchasePopup } from "../../templates/shop/purchase-popup";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly item: Goods;
  /** What is paid with: one of the ids that `app.shop` knows. */
  readonly currency: number;
  /** True: the screen below stays as it is when the player cancels. */
  readonly closeOnBack?: boolean;
}

const most = 100;

/** Buys some goods of a shop, of the city's or of the army's. */
export default class ShopPurchasePopupView extends QMItemView<Options> {
  override get events(): EventMap {
    return {
      "input js-items-number": this.typeNumber,
      "change js-items-number": this.settleNumber,
      "click js-buy": this.buy,
    };
  }

  #typed = "1";

  /** What was typed counts as a number from 1 to 100 at any time. */
  get #number() {
    return Math.min(most, Math.max(1, Number.parseInt(this.#typed, 10) || 1));
  }

  get #isPaidInBadges() {
    return this.options.currency === this.app.shop.CURRENCY_PVP_BADGES_ID;
  }

  protected template() {
    const { item, closeOnBack = false } = this.options;
    return purchasePopup({
      item,
      currency: this.#isPaidInBadges ? "badges" : "zg",
      typed: this.#typed,
      sum: this.#number * item.price,
      most,
      closesQuietly: closeOnBack,
    });
  }

  typeNumber(tap: Tap) {
    this.#typed = fieldValue(tap);
    this.render();
  }

  /** Only now: a field that corrects itself while somebody types gets in the way. */
  settleNumber() {
    this.#typed = String(this.#number);
    this.render();
  }

  async buy() {
    const { item, currency } = this.options;
    const number = this.#number;
    const total = (number * item.price).toFixed(2);
    this.#reportOrder(number, total);
    const purchase = () => this.app.shop.buyItem(item.id, number, currency);
    const { reply, error } = await this.act(purchase);
    this.back();
    if (reply) {
      this.#reportSuccess(number, total);
      const image = onServer(item.image);
      this.app.screens.modal("common/info-popup", { msg: tr("Items purchased"), image });
    }
    if (error) {
      this.#reportFailure(error, total);
      this.showFailure(error, "Purchase failed");
    }
  }

  /** Until a purchase has ended, the phone's back key waits as taps do. */
  override jsBack(tap?: Tap) {
    return this.lockedUI ? undefined : super.jsBack(tap);
  }

  #reportOrder(number: number, total: string) {
    const { id } = this.options.item;
    this.sendGAView(`${this.id}/item-purchase/${id}/${number}`);
    this.app.ga("send", "event", "shop", "goodsbuybutton", id, total);
    this.app.attribution.milestone("goods_ordered");
  }

  #reportSuccess(number: number, total: string) {
    const { id } = this.options.item;
    const value = Math.floor(Number(total));
    this.sendGAView(`${this.id}/item-success/${id}/${number}`);
    if (this.#isPaidInBadges) this.app.ga("send", "event", "pvptokenbuy", id, number, value);
    else this.app.ga("send", "event", "shop", "goodsbuy", id, value);
  }

  #reportFailure({ error_code = "SERVER_ERROR" }: CallError, total: string) {
    this.app.ga("send", "event", "shop", "goodsbuyabort", error_code, total);
    this.app.attribution.milestone("goods_not_bought");
  }
}
