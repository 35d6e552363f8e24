/*
 * Shows a suggestion and lets the player vote on it, comment on it and edit comments. The loaded
 * post and the text of the draft meet in the template. Votes and new comments go to the server
 * first, and only an accepted one is reported to analytics. Editing is left to a dialog of its
 * own, which gets just the id of the comment.
 */
import { suggestion } from "../../templates/suggestions/suggestion";
import { tr } from "../../texts";
import { dispensable, load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { Draft } from "../components/draft";

interface Options {
  readonly suggestionId: number;
}

/** One suggestion, with its votes and what players say of it. */
export default class SuggestionView extends QMItemView<Options> {
  override title = "Suggestion";
  override readonly hasLowScene = true;
  override readonly writesOn = true;
  override readonly data = load({
    post: { pointer: "suggestions.post", suggestionId: this.options.suggestionId },
    cities: dispensable("cities"),
  });
  /**
   * The methods are handed over unbound, so they work only when called with this screen as `this`.
   */
  override get events(): EventMap {
    return {
      "click js-add-like": this.addLike,
      "click js-add-dislike": this.addDisLike,
      "submit js-comment-form": this.sendComment,
      "click js-edit": this.editComment,
    };
  }

  readonly #comment = new Draft(this, {
    sent: () => this.loaded.post.currentSuggestion.SuggestionComment,
  });

  protected template() {
    const { post, cities } = this.loaded;
    return suggestion({ ...post, cities: cities.cities, text: this.#comment.text });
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
    // A falsy reply ends here, so a vote that failed is not counted in the analytics.
    if (await this.send(pointer, { suggestionId }, how)) this.#report(answer);
  }

  async sendComment() {
    const { suggestionId } = this.options;
    const message = this.#comment.text;
    // Stops before anything is sent; no report is made either.
    if (message === "") return this.showMessage(tr("Comment cannot be empty"));
    const options = { suggestionId, message };
    if (await this.#comment.sendAndShow("suggestions.addComment", options)) this.#report("comment");
  }

  editComment({ element }: Tap) {
    // `data-` attributes are strings, hence the `Number` around the id.
    this.app.screens.dialog("suggestions/edit-comment", {
      commentId: Number(element.dataset.commentId),
    });
  }

  #report(what: string) {
    const { ga, userId } = this.app;
    ga("send", "event", `suggestion:${what}`, userId, this.options.suggestionId);
  }
}
