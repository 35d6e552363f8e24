import { load } from "../base/data-map";
import { EditCommentView } from "../base/edit-comment-view";

interface Options {
  readonly commentId: number;
  /** Loads anew what the comment is on. */
  readonly callback?: () => unknown;
}

/** Changes or deletes what the player has said of a suggestion. */
export default class EditComment extends EditCommentView<Options> {
  override readonly data = load({
    comment: { pointer: "suggestions.comment.edit", commentId: this.options.commentId },
  });

  protected get body() {
    return this.loaded.comment.comment.SuggestionComment.body;
  }

  protected async update(body: string) {
    const { commentId } = this.options;
    return this.#shown(await this.outcomeOf("suggestions.comment.update", { commentId, body }));
  }

  protected async remove() {
    const { commentId } = this.options;
    return this.#shown(await this.outcomeOf("suggestions.comment.delete", { commentId }));
  }

  #shown<Outcome extends { readonly reply?: object }>(outcome: Outcome): Outcome {
    if (outcome.reply) this.options.callback?.();
    return outcome;
  }
}
