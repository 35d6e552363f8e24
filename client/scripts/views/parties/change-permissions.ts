/*
 * Shows the rights of one member as switches and sends each change to the game server at once. The
 * loaded rights stay as they are during the request; the turned switch is remembered beside them
 * and handed to the template.
 */
import { changePermissions } from "../../templates/parties/change-permissions";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { PartyView } from "./party-view";

interface Options {
  readonly memberId: number;
}

/** Lets the leader share their rights with a member. */
export default class ChangePermissionsView extends PartyView<Options> {
  override title = "Change in the rights";
  override readonly data = load({
    rights: { pointer: "party.rights.get", memberId: this.options.memberId },
  });
  override get events(): EventMap {
    return { "click js-push-state": this.change };
  }

  /** The right whose switch has turned, until the game server has said what holds. */
  #turned: string | undefined;

  protected template() {
    return changePermissions({ rights: this.loaded.rights.rights, turned: this.#turned });
  }

  async change({ element }: Tap) {
    const { type: permission = "", state } = element.dataset;
    const { memberId } = this.options;
    // `state` is how the switch stood before the tap: "yes" sends `remove`, and anything else
    // sends `add`.
    const change = { memberId, permission, action: state === "yes" ? "remove" : "add" };
    this.#turned = permission;
    const reply = await this.send("party.rights.change", change, { shownBy: this });
    // Cleared after a refusal too, so that the switch then follows the loaded rights again.
    this.#turned = undefined;
    this.render();
    if (reply) this.showSuccess(reply);
  }
}
