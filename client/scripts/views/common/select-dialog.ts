import { type SelectRecord, selectDialog } from "../../templates/common/select-dialog";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly collection: readonly SelectRecord[];
  /** Names what is chosen. */
  readonly model?: { readonly title: string };
  readonly callback: (id: string) => unknown;
}

/** Lets the player pick one record of a list that fills the screen. */
export default class SelectDialogView extends QMItemView<Options> {
  override title = [tr("Choose"), this.options.model?.title].filter(Boolean).join(" ");
  override className = "js-select-dialog-screen";
  override get events(): EventMap {
    return { "click js-select": this.select };
  }

  protected template() {
    return selectDialog(this.options.collection);
  }

  select({ element }: Tap) {
    this.back();
    return this.options.callback(element.dataset.id ?? "");
  }
}
