/*
 * Shows the leading fighters of one league level, taken from the screen's options when the list is
 * requested. The reply brings the fighters and tells whether the list can be expanded. Expanding
 * asks the server for nothing: it flips a flag and renders the loaded reply again.
 */
import { pvpRating } from "../../templates/ratings/pvp";
import { ratingsTabs } from "../../templates/ratings/ratings-tabs";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** Who leads in fights against other players. */
export default class PvpRatingView extends QMItemView {
  override title = "Ratings";
  override readonly hasLowScene = true;
  override readonly data = load({
    ratings: { pointer: "ratings.pvp", ligue_level: () => this.options.screen_options },
  });
  override get events(): EventMap {
    return { "click js-expand-pvp-rating": this.expand };
  }

  #isExpanded = false;

  protected template() {
    const { topUsersInfo: fighters, expand: canExpand } = this.loaded.ratings;
    return pvpRating({ fighters, canExpand, isExpanded: this.#isExpanded });
  }

  /**
   * The tabs stand above the bones, so the player can leave before the answer has come.
   */
  protected override skeleton() {
    return [ratingsTabs(this.id), super.skeleton()];
  }

  override get leadsToMenu() {
    return true;
  }

  expand() {
    this.#isExpanded = !this.#isExpanded;
    this.render();
  }
}
