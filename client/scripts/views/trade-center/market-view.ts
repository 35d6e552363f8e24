import type { Categories } from "../../requests/replies/trade-center";
import type { ScreenId } from "../../screens";
import { listBones } from "../../templates/parts/skeleton";
import { allCategories } from "../../templates/trade-center/all-categories";
import type { DataFor } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** The base of the two sides of the market: what others sell, and what the player has to sell. */
export abstract class MarketView extends QMItemView {
  abstract override readonly data: DataFor<{
    readonly items: Categories;
    readonly business: Categories;
  }>;
  override get events(): EventMap {
    return {
      "click js-market": ({ element }) => this.openMarket(element.dataset.category),
      "click js-category": ({ element }) => this.openCategory(element.dataset.category ?? ""),
    };
  }

  /** The screens of the other markets, by the game server's keys. */
  protected abstract readonly markets: ReadonlyMap<string | undefined, ScreenId>;
  /** Shows the things of a category. */
  protected abstract openCategory(category: string): void;

  protected template() {
    return allCategories(this.loaded);
  }

  protected override skeleton() {
    return [2, 4].map((count) => listBones(count, { picture: 48, hasText: false }));
  }

  openMarket(key: string | undefined) {
    const screen = this.markets.get(key);
    // Whatever else the game server names is not open yet.
    if (screen) this.app.screens.dialog(screen);
    else this.app.tellComingSoon();
  }
}
