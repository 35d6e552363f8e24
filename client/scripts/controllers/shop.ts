import type { App } from "../app";

/** Buys for game money, and is the way to where zGold is bought for real money. */
export class ShopController {
  readonly #app: App;

  constructor(app: App) {
    this.#app = app;
  }

  /** Leads to the packages of zGold. */
  gotoZGoldPurchase(): void {
    this.#app.screens.main("shop/zgold");
  }
}
