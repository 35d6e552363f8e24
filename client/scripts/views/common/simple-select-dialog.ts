import {
  rowsPerPart,
  simpleSelectDialog,
  type Values,
} from "../../templates/common/simple-select-dialog";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { RowKeys } from "../components/row-keys";

interface Options extends Values {
  readonly callback: (value: string) => unknown;
}

/** A long list appears at once and grows from frame to frame: so much of it a slow phone can draw in one. */
const partsPerFrame = 5;

/** A small picker over the screen; a tap beside its rows leaves it without a choice. */
export default class SelectDialogView extends QMItemView<Options> {
  override className = "js-select-popup-outer";
  override get events(): EventMap {
    return {
      "click js-custom-select": this.onElementClick,
      "click js-select-popup-outer": this.onOuterAreaClick,
      "keydown js-select-popup": this.onKey,
    };
  }

  readonly #keys = new RowKeys();
  #reach = partsPerFrame;

  protected template() {
    return simpleSelectDialog({ ...this.options, reach: this.#reach });
  }

  override initialize() {
    super.initialize();
    const current = this.element.querySelector<HTMLElement>("[aria-current]");
    current?.scrollIntoView({ block: "center" });
    current?.focus({ preventScroll: true });
    this.#drawMore();
  }

  #drawMore() {
    const rows = Object.keys(this.options.values).length;
    if (this.isDestroyed || this.#reach * rowsPerPart >= rows) return;
    requestAnimationFrame(() => {
      this.#reach += partsPerFrame;
      this.render();
      this.#drawMore();
    });
  }

  onElementClick({ element, event }: Tap) {
    event.stopPropagation();
    this.back();
    return this.options.callback(element.dataset.id ?? "");
  }

  onOuterAreaClick() {
    this.back();
  }

  onKey({ element, event }: Tap) {
    const rows = element.querySelectorAll<HTMLElement>(".js-custom-select");
    if (event instanceof KeyboardEvent) this.#keys.press(event, [...rows]);
  }
}
