/*
 * Sells the player a new nickname. The form shows the present name and the price, which come from
 * two separate requests. After a purchase the form stays open with the next price, or closes if
 * that did not arrive.
 */
import { changeNickname } from "../../templates/settings/nickname";
import { load } from "../base/data-map";
import { typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

export default class ChangeUsernameView extends QMItemView {
  override title = "Change nickname";
  override readonly data = load({ info: "user.usernameChangeInfo", short_info: "user.info.short" });
  override get events(): EventMap {
    return { "submit js-username": this.buyUsername };
  }

  protected template() {
    const { info, short_info } = this.loaded;
    const { username } = short_info.user.User;
    return changeNickname({ username, price: info.new_username });
  }

  async buyUsername(tap: Tap) {
    const username = typedIn(tap, "username");
    // Without a reply the form stays open, so the player can try another name.
    const reply = await this.send("user.changeUsername", { username }, { shownBy: this });
    // The next change has another price, which nobody knows now.
    if (reply && this.isBehind) this.back();
  }
}
