/*
 * Supplies the base view with a comment's text and with the requests that update and delete it.
 */
import { load } from "../base/data-map";
import { EditCommentView } from "../base/edit-comment-view";

interface Options {
  readonly commentId: number;
}

/** Changes or deletes what the player has said of an article. */
export default class EditComment extends EditCommentView<Options> {
  override readonly data = load({
    comment: { pointer: "news.comment.edit", commentId: this.options.commentId },
  });

  protected get body() {
    // The first `comment` is the key in `data`, the second a field of the reply.
    return this.loaded.comment.comment.NewspaperPostComment.body;
  }

  protected update(body: string) {
    return this.outcomeOf("news.comment.update", { commentId: this.options.commentId, body });
  }

  protected remove() {
    return this.outcomeOf("news.comment.delete", { commentId: this.options.commentId });
  }
}
