import { changeAvatar } from "../../templates/settings/avatar";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

export default class ChangeAvatarView extends QMItemView {
  override title = "Change avatar";
  override readonly data = load({
    data: "user.registrationInfo",
    info: "user.info.short",
    price_info: "user.changeAvatarPrice",
  });
  override get events(): EventMap {
    return { "click js-select-picture": this.selectAvatar, "submit js-avatar": this.buyAvatar };
  }

  /** The id of the face that the player has tapped. */
  #chosen: string | undefined;

  protected template() {
    return changeAvatar({
      avatars: Object.values(this.loaded.data.avatars),
      chosen: String(this.#portrait?.id),
      price: this.loaded.price_info.avatar,
    });
  }

  /** None while the player wears a face that is not on offer. */
  get #portrait() {
    const { data, info } = this.loaded;
    return data.avatars[this.#chosen ?? info.user.User.avatar];
  }

  selectAvatar({ element }: Tap) {
    this.#chosen = element.dataset.avatar;
    this.render();
  }

  async buyAvatar() {
    const portrait = this.#portrait;
    // The face that the player wears costs as much as any other.
    const { avatar: worn } = this.loaded.info.user.User;
    if (!portrait || String(portrait.id) === String(worn))
      return this.showMessage(tr("Image is not chosen"));
    const { avatar_data: avatar, sex } = portrait;
    const reply = await this.send("user.changeAvatar", { avatar, sex }, { shownBy: this });
    // The next change has another price, which nobody knows now.
    if (reply && this.isBehind) this.back();
  }
}
