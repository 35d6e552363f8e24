/*
 * Asks `user.getMedals` for the player whose id came with the options and hands the template the
 * whole reply; the skeleton is the one that the player's own awards tab uses.
 */
import { awardsBones } from "../../templates/profile/awards";
import { userAwards } from "../../templates/profile/user-awards";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";

interface Options {
  readonly userId: number;
}

/** The medals of another player. */
export default class UserAwardsView extends QMItemView<Options> {
  override title = "User profile";
  override readonly data = load({
    info: { pointer: "user.getMedals", userId: this.options.userId },
  });

  protected template() {
    return userAwards(this.loaded.info);
  }

  protected override skeleton() {
    return awardsBones();
  }
}
