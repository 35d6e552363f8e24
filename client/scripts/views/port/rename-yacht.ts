/*
 * Gives the player's yacht a new name. The form shows the first yacht of the list, and saving
 * sends that yacht's id with the trimmed name. Whether the dialog closes depends on the reply.
 */
import { wordsOf } from "../../server/call";
import { renameYacht } from "../../templates/port/rename-yacht";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

export default class RenameYachtView extends QMItemView {
  override title = "Yacht";
  override readonly data = load({ port: "port" });
  override get events(): EventMap {
    return { "submit js-rename": this.saveChanges };
  }

  protected template() {
    return renameYacht({ yacht: this.loaded.port.user.UserShip[0] });
  }

  async saveChanges(tap: Tap) {
    const name = typedIn(tap, "name").trim();
    // A name of spaces alone is empty after `trim`, so it ends here and nothing is sent.
    if (!name) return this.showMessage(tr("Specify the name"));
    const shipId = this.loaded.port.user.UserShip[0]?.id ?? 0;
    const reply = await this.send("port.ship.rename", { shipId, name }, { doesNotReload: true });
    if (!reply) return;
    // Only then has the yacht its new name.
    if (reply.error === 0) this.back();
    // Reached for any reply: with an error the dialog is still open below the message.
    this.showMessage(wordsOf(reply, "Well done"));
  }
}
