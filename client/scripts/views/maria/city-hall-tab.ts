import type { CityRole } from "../../requests/player";
import { cityHallTabs } from "../../templates/maria/city-hall-tabs";
import type { DataFor } from "../base/data-map";
import { QMItemView } from "../base/item-view";

interface Governed {
  readonly userStatus: CityRole;
}

/** What every tab of the city hall loads. */
export const roleData = { userStatus: "user.status" } as const;

/** Whether the player has a say in the city. */
export const governs = ({ userStatus }: CityRole): boolean =>
  userStatus === "MAYOR" || userStatus === "DEPUTY";

/**
 * The base of the city hall's tabs, which differ with the player's role in the city. One that is
 * derived from it loads `roleData` and what it shows besides.
 */
export abstract class CityHallTab<Data extends Governed = Governed> extends QMItemView {
  override title = "City Hall";
  override readonly hasLowScene = true;
  abstract override readonly data: DataFor<Data>;

  /** "MAYOR", "DEPUTY", or a word that opens nothing. */
  protected get role(): string {
    // Until the screen knows better, the tabs stand as they will: else they would jump.
    if (!this.isLoaded) return this.app.shortInfo.view?.info?.user.User.social_status ?? "";
    return this.loaded.userStatus.userStatus;
  }

  protected override currentTabs() {
    return cityHallTabs(this.role);
  }
}
