import { createSuggestion } from "../../templates/suggestions/create-suggestion";
import { load } from "../base/data-map";
import { fieldName, fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { deliver } from "../components/deliver";
import { followKeyboard } from "../components/keyboard";

/** Suggests how the game can get better. */
export default class CreateSuggestionView extends QMItemView {
  override title = "New suggestion";
  override className = "dont-reload";
  override readonly holdsWriting = true;
  override readonly data = load({ isListed: () => this.#isListed() });
  override get events(): EventMap {
    return { "input js-text": this.write, "click js-create-suggestion": this.createSuggestion };
  }

  /** As they were typed. */
  #texts = { title: "", description: "" };
  /** What has had no answer yet. */
  #sent: { readonly title: string; readonly description: string } | undefined;

  protected template() {
    return createSuggestion(this.#texts);
  }

  override initialize() {
    super.initialize();
    followKeyboard(this);
  }

  write(tap: Tap) {
    this.#texts = { ...this.#texts, [fieldName(tap)]: fieldValue(tap) };
  }

  async createSuggestion() {
    const texts = this.#texts;
    this.#sent = texts;
    const { reply, hasArrived } = await deliver(this, "suggestions.createSuggestion", texts, {
      isShown: () => this.loaded.isListed && this.#texts === texts,
    });
    this.#sent = undefined;
    if (!hasArrived) return;
    this.back();
    if (!reply) return;
    const { ga, userId } = this.app;
    ga("send", "event", "suggestion:added", userId, reply.newSuggestionId);
    this.showSuccess(reply, "Proposal created!");
  }

  /** Whether the player's suggestions hold the one that was sent. */
  async #isListed(): Promise<boolean> {
    if (!this.#sent) return false;
    const { server } = this.app;
    const title = this.#sent.title.trim();
    const description = this.#sent.description.trim();
    const { reply: own } = await server.ask("suggestions.mySuggestions", { page: 1 });
    const alike = own?.suggestions.filter(({ Suggestion: one }) => one.title.trim() === title);
    const posts = (alike ?? []).map(({ Suggestion: { id: suggestionId } }) =>
      server.ask("suggestions.post", { suggestionId }),
    );
    return (await Promise.all(posts)).some(
      ({ reply }) => reply?.currentSuggestion.Suggestion.description.trim() === description,
    );
  }
}
