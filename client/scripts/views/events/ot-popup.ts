import type { PrestigeWarKick } from "../../requests/replies/events";
import { prestigeWarKick } from "../../templates/events/ot-popup";
import { QMItemView } from "../base/item-view";

interface Options {
  readonly data: PrestigeWarKick;
  /** What the player has kicked for. */
  readonly name: string;
}

/** Tells what a kick in the prestige war has brought. */
export default class OtPopupView extends QMItemView<Options> {
  protected template() {
    return prestigeWarKick(this.options);
  }
}
