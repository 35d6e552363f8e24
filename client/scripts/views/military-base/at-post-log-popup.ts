import { postLogPopup } from "../../templates/military-base/at-post-log-popup";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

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
    return { "click js-select-filter": this.selectFilter, "click js-results": this.openResults };
  }

  #filter: string | undefined;

  protected template() {
    const { result, cities } = this.loaded;
    return postLogPopup({ result, cities: cities.cities, filter: this.#filter });
  }

  /** The second tap on a filter takes it away. */
  selectFilter({ element }: Tap) {
    const { value } = element.dataset;
    this.#filter = value === this.#filter ? undefined : value;
    this.render();
  }

  openResults() {
    const { roundId } = this.options;
    this.back();
    this.app.screens.modal("military-base/at-round-result-popup", { roundId });
  }
}
