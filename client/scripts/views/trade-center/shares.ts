/*
 * Lists corporations with shares on offer, which the player can narrow down by name. A search
 * stores the name and loads the list again, so the choosing is left to the server. Tapping an
 * entry opens the offers of that corporation in the currency noted on the element.
 */
import { shares } from "../../templates/trade-center/shares";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The corporations whose shares are on offer. */
export default class SharesView extends QMItemView {
  override title = "Stocks";
  override readonly hasLowScene = true;
  /**
   * The name is given as a function because it is not there yet when this field is set, and
   * changes with each search.
   */
  override readonly data = load({
    items: { pointer: "tradeCenter.stocksByCorporation", itemName: () => this.#name },
  });
  override get events(): EventMap {
    return {
      "click js-shares-lot": this.showLots,
      "change c-input": this.itemSearch,
      "click js-show-all": this.showAll,
    };
  }

  /** Part of the name that the player looks for; missing until something was typed. */
  #name: string | undefined;

  protected template() {
    return shares({ exchanges: this.loaded.items.exchanges, name: this.#name ?? "" });
  }

  protected override loadedTitle() {
    return this.loaded.items.type;
  }

  showLots({ element }: Tap) {
    const { currency = "" } = element.dataset;
    const corporationId = Number(element.dataset.corporationId);
    this.app.screens.dialog("trade-center/shares-corporation", { currency, corporationId });
  }

  itemSearch(tap: Tap) {
    this.#find(fieldValue(tap));
  }

  showAll() {
    this.#find("");
  }

  /**
   * The name must be stored before loading, since the request reads it from the field.
   */
  #find(name: string) {
    this.#name = name;
    this.loadData();
  }
}
