/*
 * Collects a title and a description as they are typed and sends both on a tap. After a reply the
 * form closes, the new suggestion is counted in the statistics and the player is told; without one
 * the form stays open with its texts.
 */
import { createSuggestion } from "../../templates/suggestions/create-suggestion";
import { fieldName, fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { followKeyboard } from "../components/keyboard";

/** Suggests how the game can get better. */
export default class CreateSuggestionView extends QMItemView {
  override title = "New suggestion";
  override className = "dont-reload";
  override get events(): EventMap {
    return { "input js-text": this.write, "click js-create-suggestion": this.createSuggestion };
  }

  /** As they were typed. */
  #texts = { title: "", description: "" };

  protected template() {
    return createSuggestion(this.#texts);
  }

  override initialize() {
    super.initialize();
    followKeyboard(this);
  }

  write(tap: Tap) {
    // The name of a field has to be "title" or "description", since it is the key under which its
    // text is sent.
    this.#texts = { ...this.#texts, [fieldName(tap)]: fieldValue(tap) };
  }

  async createSuggestion() {
    const reply = await this.send("suggestions.createSuggestion", this.#texts);
    if (!reply) return;
    this.back();
    const { ga, userId } = this.app;
    ga("send", "event", "suggestion:added", userId, reply.newSuggestionId);
    this.showSuccess(reply, "Proposal created!");
  }
}
