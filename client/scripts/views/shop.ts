/*
 * Shows the goods of `shop.list` and opens the purchase popup for the one that is tapped. Nothing
 * is bought here: the popup gets the item and the currency and does the rest.
 */
import { shopTabs } from "../templates/shop/shop-tabs";
import { shopWindow, shopWindowBones } from "../templates/shop/shop-window";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

const energyDrink = 1166;

/** Sells for zGold. */
export default class ShopView extends QMItemView {
  override title = "Shop";
  override readonly tabs = shopTabs;
  override readonly data = load({ shop: "shop.list" });
  override get events(): EventMap {
    // A timer's change only renders again, without a new request; offers that have ended drop out
    // then.
    return { "click js-buy": this.openPurchase, "change js-shop-timer": () => this.render() };
  }

  protected template() {
    const { goods } = this.loaded.shop;
    const drinks = goods.filter((one) => one.item_type_id === energyDrink);
    const others = goods.filter((one) => one.item_type_id !== energyDrink);
    // `filter` has made a new array, so reversing it leaves the loaded list in its order. Drinks 1
    // and 3 among goods 1 to 4 give 2, 4, 3, 1.
    return shopWindow({ goods: [...others, ...drinks.reverse()], currency: "zg" });
  }

  protected override skeleton() {
    return shopWindowBones();
  }

  openPurchase({ element }: Tap) {
    const item = this.loaded.shop.goods.find(({ id }) => id === Number(element.dataset.id));
    const currency = this.app.shop.CURRENCY_ZGOLD_ID;
    if (item) this.app.screens.modal("shop/purchase-popup", { item, currency });
  }
}
