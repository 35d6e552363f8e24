import { countToBuy } from "../../models/lot-sums";
import type { Goods } from "../../requests/replies/shop";
import type { CallError } from "../../server/call";
import { ordered, purchasePopup } from "../../templates/shop/purchase-popup";
import { tr } from "../../texts";
import { Count } from "../base/count";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  readonly item: Goods;
  /** What is paid with: one of the ids that `app.shop` knows. */
  readonly currency: number;
  /** True: the screen below stays as it is when the player cancels. */
  readonly closeOnBack?: boolean;
}

const most = 100;

/** What was typed counts as a number from 1 to 100 at any time. */
const counted = (typed: string) => countToBuy(typed, most) || "1";

/** Buys some goods of a shop, of the city's or of the army's. */
export default class ShopPurchasePopupView extends QMItemView<Options> {
  override get events(): EventMap {
    return {
      "input js-items-number": this.#count.type,
      "change js-items-number": this.#count.settle,
      "click js-buy": this.buy,
    };
  }

  readonly #count = new Count(this, { correct: counted });

  get #number() {
    return Number(counted(this.#count.text));
  }

  get #isPaidInBadges() {
    return this.options.currency === this.app.shop.CURRENCY_PVP_BADGES_ID;
  }

  protected template() {
    const { item, closeOnBack = false } = this.options;
    return purchasePopup({
      item,
      currency: this.#isPaidInBadges ? "badges" : "zg",
      count: this.#count,
      sum: this.#number * item.price,
      most,
      closesQuietly: closeOnBack,
    });
  }

  async buy() {
    const { item, currency } = this.options;
    const number = this.#number;
    const total = (number * item.price).toFixed(2);
    this.#reportOrder(number, total);
    const { reply, error } = await this.app.shop.buyItem(this, item.id, number, currency);
    // Whoever has thought better of it finds what was typed.
    if (error?.isMoot) return;
    this.back();
    if (reply) {
      this.#reportSuccess(number, total);
      // The game server may have allowed fewer than were asked for.
      const gain = ordered(item, reply.quantity);
      this.app.screens.modal("common/info-popup", { msg: tr("Items purchased"), gain });
    }
    if (error) {
      this.#reportFailure(error, total);
      this.showFailure(error, "Purchase failed");
    }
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
