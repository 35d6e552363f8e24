import { picker } from "../../templates/inventory/picker";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The base of popups that let the player pick one of some names that the server sends. */
export abstract class PickerView<Options extends object> extends QMItemView<Options> {
  /** A text key. */
  protected abstract readonly heading: string;
  /** The names by their ids. */
  protected abstract get names(): Readonly<Record<string, string>>;
  protected abstract choose(id: string, name: string): unknown;

  override get events(): EventMap {
    return { "click js-select": this.select };
  }

  protected template() {
    return picker(this.heading, this.names);
  }

  select({ element }: Tap) {
    const { id = "" } = element.dataset;
    this.back({ needReload: false });
    return this.choose(id, this.names[id] ?? "");
  }
}
