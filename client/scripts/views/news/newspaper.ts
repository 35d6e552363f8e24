/*
 * Loads a newspaper by its slug, shows it, and sends the player's subscribing or unsubscribing.
 * Both handlers take their id from the tapped element, so the template must put it there.
 */
import { newspaper } from "../../templates/news/newspaper";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly newspaperSlug: string;
}

/** One newspaper with its articles. */
export default class NewspaperView extends QMItemView<Options> {
  override title = "Newspaper";
  override readonly hasLowScene = true;
  override readonly data = load({
    newspaper: { pointer: "news.newspaper", newspaperSlug: this.options.newspaperSlug },
  });
  override get events(): EventMap {
    return { "click js-subscribe": this.subscribe, "click js-unsubscribe": this.unsubscribe };
  }

  protected template() {
    return newspaper({ page: this.loaded.newspaper });
  }

  subscribe({ element }: Tap) {
    const newspaperId = Number(element.dataset.newspaperId);
    return this.send("news.subscribe", { newspaperId }, { shownBy: this });
  }

  /**
   * Needs the id of the subscription, not that of the newspaper which subscribe() sends.
   */
  unsubscribe({ element }: Tap) {
    const subscriptionId = Number(element.dataset.subscriptionId);
    return this.send("news.unsubscribe", { subscriptionId }, { shownBy: this });
  }
}
