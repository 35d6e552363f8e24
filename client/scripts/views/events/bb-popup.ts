import type { BigFightKick } from "../../requests/replies/events";
import { bigFightKick } from "../../templates/events/bb-popup";
import { QMItemView } from "../base/item-view";

/** Tells what a kick in the Big Fight has brought. */
export default class BBPopupView extends QMItemView<{ readonly data: BigFightKick }> {
  protected template() {
    return bigFightKick(this.options.data);
  }
}
