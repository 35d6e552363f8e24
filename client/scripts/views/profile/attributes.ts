/*
 * Fills one profile tab from the reply to `user.info`: the template gets just its `user` part, and
 * five bones stand in as the skeleton.
 */
import { listBones } from "../../templates/parts/skeleton";
import { attributes } from "../../templates/profile/attributes";
import { load } from "../base/data-map";
import { ProfileTab } from "./profile-tab";

/** What the player has learnt: professions and abilities. */
export default class AttributesView extends ProfileTab {
  override readonly data = load({ info: "user.info" });

  protected template() {
    return attributes(this.loaded.info.user);
  }

  protected override skeleton() {
    return listBones(5);
  }
}
