import { postLogPopup } from "../../templates/military-base/at-post-log-popup";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { FilteredLogView } from "./filtered-log-view";

interface Options {
  readonly roundId: number;
  readonly postId: number;
}

/** Tells the fight for a post blow by blow. */
export default class PostLogPopup extends FilteredLogView<Options> {
  override readonly data = load({
    cities: "cities",
    result: {
      pointer: "military.at.postResult",
      roundId: this.options.roundId,
      postId: this.options.postId,
    },
  });
  override get events(): EventMap {
    return { "click js-results": this.openResults };
  }

  protected template() {
    const { result, cities } = this.loaded;
    return postLogPopup({ result, cities: cities.cities, filter: this.filter });
  }

  openResults() {
    const { roundId } = this.options;
    this.back();
    this.app.screens.modal("military-base/at-round-result-popup", { roundId });
  }
}
