import { awards, awardsBones } from "../../templates/profile/awards";
import { load } from "../base/data-map";
import { ProfileTab } from "./profile-tab";

interface Options {
  readonly userId?: number;
}

/** The medals that the player has, and those still to be won. */
export default class AwardsView extends ProfileTab<Options> {
  override readonly data = load({ info: { pointer: "user.info", userId: this.options.userId } });

  protected template() {
    return awards(this.loaded.info.medalsArray);
  }

  protected override skeleton() {
    return awardsBones();
  }
}
