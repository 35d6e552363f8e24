/*
 * Draws the districts with a template of their own, and leaves the choosing to the inherited
 * `select`.
 */
import type { Goal } from "../../requests/replies/districts";
import { selectArea } from "../../templates/maria/select-area";
import type { EventMap } from "../base/taps";
import SelectDialogView from "../common/select-dialog";

/** Lets the mayor choose what the city shall attack. */
export default class SelectAreaView extends SelectDialogView<
  Goal & { readonly id: number; readonly title: string }
> {
  /**
   * Takes the place of the inherited events and does not add to them, so the template must carry
   * this hook.
   */
  override get events(): EventMap {
    return { "click js-select-area": this.select };
  }

  protected override template() {
    return selectArea(this.options.collection);
  }
}
