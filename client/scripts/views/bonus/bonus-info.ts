import { bonusInfo } from "../../templates/bonus/bonus-info";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";

interface Options {
  readonly bonusId: number;
}

/** What one of the presents of a new level is. */
export default class BonusInfoView extends QMItemView<Options> {
  override readonly data = load({
    info: { pointer: "bonus.info", type: "bonus", id: this.options.bonusId },
  });

  protected template() {
    return bonusInfo(this.loaded.info);
  }
}
