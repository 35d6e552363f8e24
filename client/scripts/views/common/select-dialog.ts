/*
 * Shows a collection as a list and answers with the id of the tapped row. The title names what is
 * chosen if the caller passes a model, and is a plain "Choose" otherwise.
 */
import { type SelectRecord, selectDialog } from "../../templates/common/select-dialog";
import type { Content } from "../../templates/parts/content";
import { tr, withColon } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options<Choice> {
  readonly collection: readonly Choice[];
  /** Names what is chosen. */
  readonly model?: { readonly title: string };
  /**
   * Gets the row's data-id turned into a number.
   */
  readonly callback: (id: number) => unknown;
}

/** Lets the player pick one record of a list that fills the screen. */
export default class SelectDialogView<
  Choice extends SelectRecord = SelectRecord,
> extends QMItemView<Options<Choice>> {
  override title = this.options.model
    ? [withColon(tr("Choose")), this.options.model.title].join(" ")
    : tr("Choose");
  override readonly hasLowScene = true;
  override className = "js-select-dialog-screen";
  override get events(): EventMap {
    return { "click js-select": this.select };
  }

  protected template(): Content {
    return selectDialog(this.options.collection);
  }

  select({ element }: Tap) {
    // Leaving comes first, so that a screen opened by the callback is not the one left.
    this.back();
    return this.options.callback(Number(element.dataset.id));
  }
}
