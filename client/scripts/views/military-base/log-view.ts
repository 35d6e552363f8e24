import type { LogLine } from "../../requests/replies/military";
import { fightLog } from "../../templates/military-base/fight-log-popup";
import type { Outcome } from "../../templates/military-base/fight-sides";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** Tells a fight blow by blow. */
export abstract class LogView<
  Fight extends { readonly log: readonly LogLine[] },
> extends QMItemView<Fight> {
  override get events(): EventMap {
    return {
      "click js-select-filter": this.selectFilter,
      "click js-goto-pve-result": this.gotoResults,
    };
  }

  #filter: string | undefined;

  protected abstract get outcome(): Outcome;
  protected abstract gotoResults(): void;

  protected template() {
    return fightLog({ ...this.outcome, log: this.options.log, filter: this.#filter });
  }

  /** The second tap on a filter takes it away. */
  selectFilter({ element }: Tap) {
    const { value } = element.dataset;
    this.#filter = value === this.#filter ? undefined : value;
    this.render();
  }
}
