import { listBones } from "../../templates/parts/skeleton";
import { fortune } from "../../templates/profile/fortune";
import { dispensable, load } from "../base/data-map";
import { ProfileTab } from "./profile-tab";

/** What the player owns beside money and things: companies, corporations, homes and a yacht. */
export default class FortuneView extends ProfileTab {
  override readonly data = load({
    infos: dispensable("user.info"),
    business: dispensable("business.companyListShort"),
    userCorporations: dispensable("business.corporationList"),
  });

  protected template() {
    return fortune(this.loaded);
  }

  protected override skeleton() {
    return listBones(4, { picture: 64 });
  }
}
