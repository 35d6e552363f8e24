/*
 * Loads one post's log by round and post, and draws it through a filter that the popup keeps for
 * itself. It and the round's result take each other's place, with the round's id handed along.
 */
import { postLogPopup } from "../../templates/military-base/at-post-log-popup";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { LogFilter } from "./log-filter";

interface Options {
  readonly roundId: number;
  readonly postId: number;
}

/** Tells the fight for a post blow by blow. */
export default class PostLogPopup extends QMItemView<Options> {
  override readonly data = load({
    cities: "cities",
    result: {
      pointer: "military.at.postResult",
      roundId: this.options.roundId,
      postId: this.options.postId,
    },
  });
  override get events(): EventMap {
    return {
      "click js-select-filter": this.#filter.selectFilter,
      "click js-results": this.openResults,
    };
  }

  /**
   * The events getter reads this private field, so it must not be called before the base
   * constructor has finished.
   */
  readonly #filter = new LogFilter(this);

  protected template() {
    const { result, cities } = this.loaded;
    return postLogPopup({ result, cities: cities.cities, filter: this.#filter.type });
  }

  openResults() {
    const { roundId } = this.options;
    // This popup goes first, so that going back and forth doesn't pile them up.
    this.back();
    this.app.screens.modal("military-base/at-round-result-popup", { roundId });
  }
}
