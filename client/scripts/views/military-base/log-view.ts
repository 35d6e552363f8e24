/*
 * Draws a fight's log with the shared template, joining the outcome that a subclass works out, the
 * log from the options and the inherited filter. The subclass also decides where the tap back to
 * the results leads.
 */
import type { LogLine } from "../../requests/replies/military";
import { fightLog } from "../../templates/military-base/fight-log-popup";
import type { Outcome } from "../../templates/military-base/fight-sides";
import type { EventMap } from "../base/taps";
import { FilteredLogView } from "./filtered-log-view";

/** Tells a fight blow by blow. */
export abstract class LogView<
  Fight extends { readonly log: readonly LogLine[] },
> extends FilteredLogView<Fight> {
  override get events(): EventMap {
    return { "click js-goto-pve-result": this.gotoResults };
  }

  protected abstract get outcome(): Outcome;
  protected abstract gotoResults(): void;

  protected template() {
    return fightLog({ ...this.outcome, log: this.options.log, filter: this.filter });
  }
}
