/*
 * Loads the text of one comment for the shared editor and sends its change or deletion under the
 * same id. The base class decides when either is called and what follows from the outcome.
 */
import { load } from "../base/data-map";
import { EditCommentView } from "../base/edit-comment-view";

interface Options {
  readonly commentId: number;
}

/** Changes or deletes what the player has said of a suggestion. */
export default class EditComment extends EditCommentView<Options> {
  override readonly data = load({
    comment: { pointer: "suggestions.comment.edit", commentId: this.options.commentId },
  });

  protected get body() {
    return this.loaded.comment.comment.SuggestionComment.body;
  }

  protected update(body: string) {
    const { commentId } = this.options;
    return this.outcomeOf("suggestions.comment.update", { commentId, body });
  }

  protected remove() {
    return this.outcomeOf("suggestions.comment.delete", { commentId: this.options.commentId });
  }
}
