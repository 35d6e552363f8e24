/*
 * Keeps the text and budget of a new ad while they are typed, and draws the form from them. The
 * view has no event that sends the ad.
 */
import { createAd } from "../../templates/media-center/create-ad";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";

export default class CreateAdView extends QMItemView {
  override title = "New ad";
  override get events(): EventMap {
    return { "input js-text": this.#text.type, "input js-budget": this.#budget.type };
  }

  readonly #text = new Typed(this);
  /**
   * The budget field starts out as 10.
   */
  readonly #budget = new Typed(this, { text: "10" });

  protected template() {
    return createAd({ text: this.#text.text, budget: this.#budget.text });
  }
}
