import { filterFor, type RatingFilter, times } from "../../models/rating-filter";
import type { Place, Ratings } from "../../requests/replies/ratings";
import { type FilterEntry, ratings } from "../../templates/ratings";
import { ratingsTabs } from "../../templates/ratings/ratings-tabs";
import { tr } from "../../texts";
import type { DataFor } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { toggled } from "../base/toggled";

/** The base of the tabs that compare players, companies, corporations and cities. */
export abstract class RatingView extends QMItemView {
  override title = "Ratings";
  override readonly hasLowScene = true;
  abstract override readonly data: DataFor<{ readonly ratings: Ratings }>;
  /** The place of the tab among the others. */
  protected abstract readonly tab: number;
  override get events(): EventMap {
    return {
      "click js-open-full-rating": this.turn,
      "click js-close-full-rating": this.turn,
      "click js-overview": ({ element }) => this.openOverview(element.dataset),
    };
  }

  #filter: RatingFilter | undefined;
  #open: ReadonlySet<string> = new Set();

  /** What the player can filter by, and how that reads now. */
  protected abstract entries(): readonly FilterEntry[];

  /** Shows what was tapped, where there is more to see of it. */
  protected openOverview(_: DOMStringMap): void {}

  protected get filter(): RatingFilter {
    this.#filter ??= filterFor(this.tab, this.options.screen_options);
    return this.#filter;
  }

  protected set filter(filter: RatingFilter) {
    this.#filter = filter;
  }

  protected template() {
    return ratings({
      id: this.id,
      ratings: this.loaded.ratings,
      filter: this.filter,
      entries: this.entries(),
      open: this.#open,
    });
  }

  protected override skeleton() {
    return [ratingsTabs(this.id, this.filter), super.skeleton()];
  }

  override get leadsToMenu() {
    return true;
  }

  protected get timeEntry(): FilterEntry {
    return { dialog: "ratings/filter_time", text: tr(times[this.filter.timeFilter] ?? "") };
  }

  protected get cityEntry(): FilterEntry {
    const { cityFilter: id } = this.filter;
    const own = this.loaded.ratings.city.name;
    const text = id > 0 ? (this.app.cities[id] ?? "") : id === 0 ? tr("filter_city_all") : own;
    return { dialog: "ratings/filter_city", text };
  }

  /** Whether a list of the player's own places has what was tapped. */
  protected isOwn(rating: number, field: "company_id" | "corporation_id", id: number): boolean {
    const own: readonly Place[] = this.loaded.ratings.my[rating] ?? [];
    return own.some((place) => place[field] === id);
  }

  turn({ element }: Tap) {
    this.#open = toggled(this.#open, element.dataset.rating ?? "");
    this.render();
  }
}
