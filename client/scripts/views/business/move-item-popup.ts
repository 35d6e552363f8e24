import type { MovedItem } from "../../requests/replies/storage";
import { moveItemPopup } from "../../templates/business/move-item-popup";
import type { DataFor } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  /** How many there are. */
  readonly number: number;
  /** Moves so many, closes the popup and tells what came of it; the number is as it was typed. */
  readonly callback: (quantity: string) => unknown;
}

/** The base of popups that ask how many pieces of an item to move from one store to another. */
export abstract class MoveItemPopup<Item extends object> extends QMItemView<Options & Item> {
  abstract override readonly data: DataFor<{ readonly item: MovedItem }>;
  override get events(): EventMap {
    return { "input js-items-number": this.changeNumber, "click js-confirm": this.confirm };
  }

  /** As it was typed. */
  #number: string | undefined;
  #isWrong = false;

  protected template() {
    return moveItemPopup({
      ...this.loaded.item,
      number: this.number,
      most: this.most,
      isWrong: this.#isWrong,
    });
  }

  get most(): number {
    return this.loaded.item.total_count ?? Number(this.options.number);
  }

  get number(): string {
    return this.#number ?? String(this.most);
  }

  changeNumber(tap: Tap) {
    this.#number = fieldValue(tap);
    this.#isWrong = false;
    this.render();
  }

  async confirm() {
    const { number } = this;
    this.#isWrong = !number.trim() || !Number.isInteger(Number(number));
    if (this.#isWrong) return this.render();
    await this.act(async () => {
      await this.options.callback(number);
      return {};
    });
    this.back();
  }
}
