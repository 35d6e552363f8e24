import type { Categories } from "../../requests/replies/trade-center";
import { categoryList } from "../../templates/trade-center/category-list";
import type { DataFor } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The base of where a purchase for others begins: of a company, a corporation or the city. */
export abstract class PurchaseCategoriesView<Options extends object> extends QMItemView<Options> {
  override title = "Purchase";
  override readonly hasLowScene = true;
  abstract override readonly data: DataFor<{ readonly items: Categories }>;
  override get events(): EventMap {
    return {
      "click js-category": ({ element }: Tap) => this.openCategory(element.dataset.category ?? ""),
    };
  }

  protected abstract openCategory(category: string): void;

  protected template() {
    return categoryList({ ...this.loaded.items, hook: "js-category" });
  }
}
