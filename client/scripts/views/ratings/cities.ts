/*
 * Ranks cities by period alone: the time filter goes into the request and is the single entry
 * offered.
 */
import { load } from "../base/data-map";
import { RatingView } from "./rating-view";

export default class CitiesRatingView extends RatingView {
  protected readonly tab = 3;
  override readonly data = load({
    ratings: { pointer: "ratings.cities", timeFilter: () => this.filter.timeFilter },
  });

  protected entries() {
    return [this.timeEntry];
  }
}
