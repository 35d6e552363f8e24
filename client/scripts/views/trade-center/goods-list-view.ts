import { matchName } from "../../formats/names";
import { card, panel } from "../../templates/parts/card";
import { fieldBone, rowBones } from "../../templates/parts/skeleton";
import type { DataFor } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Category<Item> {
  /** Its name. */
  readonly type: string;
  readonly exchanges: readonly Item[];
}

/** Fewer letters begin too many names. */
const lettersToFind = 3;

/** The base of lists of things of one category, among which the player can look for a name. */
export abstract class GoodsListView<
  Item extends { readonly name: string },
  Options extends object,
> extends QMItemView<Options> {
  override title = "";
  override readonly hasLowScene = true;
  abstract override readonly data: DataFor<{ readonly items: Category<Item> }>;
  override get events(): EventMap {
    return { "change js-item-search": this.itemSearch, "click js-show-all": this.showAll };
  }

  protected name = "";

  protected override loadedTitle() {
    return this.loaded.items.type;
  }

  protected get found(): readonly Item[] {
    const { exchanges } = this.loaded.items;
    if (this.name.length < lettersToFind) return exchanges;
    return exchanges.filter(({ name }) => matchName(name, this.name, 1));
  }

  protected override skeleton() {
    return [card(panel(fieldBone())), ...[1, 2, 3].map(() => card(rowBones(2, { picture: 64 })))];
  }

  itemSearch(tap: Tap) {
    this.name = fieldValue(tap);
    this.render();
  }

  showAll() {
    this.name = "";
    this.render();
  }
}
