import { suggestion } from "../../templates/suggestions/suggestion";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { DiscussionView } from "../components/discussion-view";

interface Options {
  readonly suggestionId: number;
}

/** One suggestion, with its votes and what players say of it. */
export default class SuggestionView extends DiscussionView<Options> {
  override title = "Suggestion";
  override readonly hasLowScene = true;
  override readonly data = load({
    post: { pointer: "suggestions.post", suggestionId: this.options.suggestionId },
    cities: "cities",
  });
  override get events(): EventMap {
    return { "click js-add-like": this.addLike, "click js-add-dislike": this.addDisLike };
  }

  protected template() {
    const { post, cities } = this.loaded;
    return suggestion({ ...post, cities: cities.cities, text: this.text });
  }

  addLike() {
    return this.#vote("suggestions.addLike", "yes");
  }

  addDisLike() {
    return this.#vote("suggestions.addDislike", "no");
  }

  async #vote(pointer: "suggestions.addLike" | "suggestions.addDislike", answer: string) {
    const how = { shownBy: this };
    const { suggestionId } = this.options;
    if (await this.send(pointer, { suggestionId }, how)) this.#report(answer);
  }

  protected get comments() {
    return this.loaded.post.currentSuggestion.SuggestionComment;
  }

  protected async addComment(message: string) {
    const { suggestionId } = this.options;
    const options = { suggestionId, message };
    const reply = await this.sendText("suggestions.addComment", options);
    if (reply) this.#report("comment");
    return reply;
  }

  protected openComment(commentId: number) {
    this.app.screens.dialog("suggestions/edit-comment", {
      commentId,
      callback: () => this.invalidateCacheAndReload(false),
    });
  }

  #report(what: string) {
    const { ga, userId } = this.app;
    ga("send", "event", `suggestion:${what}`, userId, this.options.suggestionId);
  }
}
