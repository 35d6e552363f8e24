/*
 * Draws the military shop's goods in the general shop window, with badges as the currency, and
 * opens the purchase popup for the one that is tapped. A change of a shop timer draws the loaded
 * goods again.
 */
import { shopWindow, shopWindowBones } from "../../templates/shop/shop-window";
import { dispensable, load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { BaseView } from "./base-view";

/** Sells what fighters need for the tokens that they have won. */
export default class MilitaryBaseStoreView extends BaseView {
  override readonly data = load({ info: dispensable("military.info"), shop: "shop.militarylist" });
  override get events(): EventMap {
    return { "click js-buy": this.onItemBuy, "change js-shop-timer": () => this.render() };
  }

  protected get info() {
    return this.loaded?.info;
  }

  protected template() {
    return shopWindow({ goods: this.loaded.shop.goods, currency: "badges" });
  }

  protected override skeleton() {
    return shopWindowBones();
  }

  onItemBuy({ element }: Tap) {
    // The id in the markup is text and has to become a number for the strict comparison. A tap
    // whose goods are no longer in the loaded list does nothing.
    const item = this.loaded.shop.goods.find(({ id }) => id === Number(element.dataset.id));
    if (!item) return;
    const currency = this.app.shop.CURRENCY_PVP_BADGES_ID;
    this.app.screens.modal("shop/purchase-popup", { item, currency, closeOnBack: true });
  }
}
