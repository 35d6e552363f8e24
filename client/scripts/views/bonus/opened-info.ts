/*
 * Loads the `bonus.info` reply of type `opened` for the bonus id in the options and hands it to
 * the `openedInfo` template.
 */
import { openedInfo } from "../../templates/bonus/opened-info";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";

interface Options {
  readonly bonusId: number;
}

/** What a new level has opened in the city. */
export default class OpenedInfoView extends QMItemView<Options> {
  override readonly data = load({
    info: { pointer: "bonus.info", type: "opened", id: this.options.bonusId },
  });

  protected template() {
    return openedInfo(this.loaded.info);
  }
}
