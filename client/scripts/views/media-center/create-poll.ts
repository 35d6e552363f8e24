/*
 * Keeps the question and limit of a new poll while they are typed, and draws the form from them.
 * The view has no event that sends the poll.
 */
import { createPoll } from "../../templates/media-center/create-poll";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";

export default class CreatePollView extends QMItemView {
  override title = "New poll";
  override get events(): EventMap {
    return { "input js-question": this.#question.type, "input js-limit": this.#limit.type };
  }

  readonly #question = new Typed(this);
  /**
   * The limit starts as the text 10, not as a number.
   */
  readonly #limit = new Typed(this, { text: "10" });

  protected template() {
    return createPoll({ question: this.#question.text, limit: this.#limit.text });
  }
}
