import { type SelectRecord, selectDialog } from "../../templates/common/select-dialog";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { Tap } from "../base/taps";

interface Options {
  readonly collection: readonly SelectRecord[];
  /** Names what is chosen. */
  readonly model?: { readonly title: string };
  readonly callback: (id: string) => void;
}

/** Lets the player pick one record of a list that fills the screen. */
export default class SelectDialogView extends QMItemView<Options> {
  override readonly title = [tr("Choose"), this.options.model?.title].filter(Boolean).join(" ");
  override readonly className = "js-select-dialog-screen";
  override readonly events = { "click js-select": this.select };

  protected template() {
    return selectDialog(this.options.collection);
  }

  select({ element }: Tap) {
    this.back();
    this.options.callback(element.dataset.id ?? "");
  }
}
