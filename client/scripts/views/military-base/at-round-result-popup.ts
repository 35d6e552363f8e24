/*
 * Loads the result of one round and lists its posts. A tap on a post swaps this popup for that
 * post's log, while closing it also reloads the screen underneath.
 */
import { roundResultPopup } from "../../templates/military-base/at-round-result-popup";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly roundId: number;
}

/** Which posts were fought for in a round, and who has won them. */
export default class RoundResultPopup extends QMItemView<Options> {
  override readonly isNews = true;
  override readonly data = load({
    cities: "cities",
    result: { pointer: "military.at.roundResult", roundId: this.options.roundId },
  });
  override get events(): EventMap {
    return {
      "click js-post-result": this.openLog,
      "click js-close-result": this.closeResult,
    };
  }

  protected template() {
    const { result, cities } = this.loaded;
    return roundResultPopup({ result, cities: cities.cities });
  }

  openLog({ element }: Tap) {
    const { roundId } = this.options;
    // The tapped element keeps its data attributes after the popup has gone, so the post's id can
    // still be read below.
    this.back();
    const postId = Number(element.dataset.postId);
    this.app.screens.modal("military-base/at-post-log-popup", { roundId, postId });
  }

  /** What lies below shows how things stand now. */
  closeResult() {
    // Closing comes first, so that the current screen is the one below and not this popup.
    this.close();
    this.app.screens.current?.reload();
  }
}
