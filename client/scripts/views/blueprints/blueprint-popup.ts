/*
 * Shows the blueprint it was opened with and has the server duplicate it when `js-duplicate` is
 * tapped; the popup closes once `send` has ended, whether or not a reply came.
 */
import type { Blueprint } from "../../requests/replies/blueprints";
import { blueprintPopup } from "../../templates/blueprints/blueprint-popup";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** One of the player's inventions; another blueprint of it can be had here. */
export default class BlueprintPopupView extends QMItemView<{ readonly blueprint: Blueprint }> {
  override get events(): EventMap {
    return { "click js-duplicate": this.duplicate };
  }

  protected template() {
    return blueprintPopup({ blueprint: this.options.blueprint });
  }

  async duplicate() {
    const { id: blueprintId } = this.options.blueprint;
    const how = { fallback: "Something went wrong!" };
    const reply = await this.send("blueprints.duplicate", { blueprintId }, how);
    this.close();
    // Without a reply nothing more is told here; the success popup opens after this one has
    // closed.
    if (reply) this.app.screens.modal("common/success-popup", { msg: tr("Blueprint duplicated") });
  }
}
