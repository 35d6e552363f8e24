import { tr } from "../../texts";
import { load } from "../base/data-map";
import { RatingView } from "./rating-view";

/** The text keys of those among whom players compare themselves, by the filter's numbers. */
const groups = ["filter_users_0", "filter_users_1", "filter_users_2"];

export default class PlayersRatingView extends RatingView {
  protected readonly tab = 0;
  override readonly data = load({
    ratings: {
      pointer: "ratings.player",
      timeFilter: () => this.filter.timeFilter,
      usersFilter: () => this.filter.usersFilter,
      cityFilter: () => this.filter.cityFilter,
    },
  });

  protected override onDataLoaded() {
    // The game server has chosen: friends, for those who have any.
    if (this.filter.usersFilter === -1)
      this.filter = this.loaded.ratings.friends
        ? { ...this.filter, usersFilter: 0, cityFilter: 0 }
        : { ...this.filter, usersFilter: 2 };
    super.onDataLoaded();
  }

  protected entries() {
    const users = tr(groups[Math.max(0, this.filter.usersFilter)] ?? "");
    return [
      this.timeEntry,
      { dialog: "ratings/filter_users", text: users } as const,
      this.cityEntry,
    ];
  }

  protected override openOverview({ userId }: DOMStringMap) {
    if (!userId) return;
    this.lockUI();
    this.app.screens.dialog("users/profile", { userId: Number(userId) });
  }
}
