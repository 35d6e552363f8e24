import type { MovedItem } from "../../requests/replies/storage";
import { moveItemPopup } from "../../templates/business/move-item-popup";
import { Count } from "../base/count";
import type { DataFor } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  /** How many there are. */
  readonly number: number;
  /** Moves so many, and tells what came of it; the popup stays until that has ended. */
  readonly callback: (quantity: string) => unknown;
}

/** The base of popups that ask how many pieces of an item to move from one store to another. */
export abstract class MoveItemPopup<Item extends object> extends QMItemView<Options & Item> {
  abstract override readonly data: DataFor<{ readonly item: MovedItem }>;
  override get events(): EventMap {
    return { "input js-items-number": this.#count.type, "click js-confirm": this.confirm };
  }

  readonly #count = new Count(this, { offered: () => String(this.#most) });

  get #most(): number {
    return this.loaded.item.total_count ?? this.options.number;
  }

  protected template() {
    return moveItemPopup({ ...this.loaded.item, count: this.#count, most: this.#most });
  }

  async confirm() {
    const quantity = this.#count.checked();
    if (!quantity) return;
    await this.act(async () => this.options.callback(quantity));
    this.back();
  }
}
