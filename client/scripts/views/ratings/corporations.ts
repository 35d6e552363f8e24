/*
 * Ranks corporations, with the period as the one filter offered here. A tap on a row opens the
 * capital of an own corporation, or the overview of another's.
 */
import { load } from "../base/data-map";
import { RatingView } from "./rating-view";

/** The rating that knows the player's own corporations. */
const ownCorporations = 10;

export default class CorporationsRatingView extends RatingView {
  protected readonly tab = 2;
  override readonly data = load({
    ratings: {
      pointer: "ratings.corporations",
      timeFilter: () => this.filter.timeFilter,
      cityFilter: () => this.filter.cityFilter,
    },
  });

  protected entries() {
    return [this.timeEntry];
  }

  protected override openOverview({ corporationId }: DOMStringMap) {
    if (!corporationId) return;
    this.lockUI();
    const id = Number(corporationId);
    // Looked up in my[10]: with corporation 5 listed there, a tap on 5 opens business/capital.
    const isOwn = this.isOwn(ownCorporations, "corporation_id", id);
    this.app.screens.dialog(isOwn ? "business/capital" : "business/corporation-overview", {
      corporationId: id,
    });
  }
}
