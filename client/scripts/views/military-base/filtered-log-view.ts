import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The base of popups that tell a fight blow by blow, or only its blows of one kind. */
export abstract class FilteredLogView<Extra extends object> extends QMItemView<Extra> {
  override get events(): EventMap {
    return { "click js-select-filter": this.selectFilter };
  }

  protected filter: string | undefined;

  /** The second tap on a filter takes it away. */
  selectFilter({ element }: Tap) {
    const { value } = element.dataset;
    this.filter = value === this.filter ? undefined : value;
    this.render();
  }
}
