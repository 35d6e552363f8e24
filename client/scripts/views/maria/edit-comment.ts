/*
 * Loads one comment by its bill and comment ids, gives its text to the shared edit view, and sends
 * the new text or the removal under the same two ids.
 */
import { load } from "../base/data-map";
import { EditCommentView } from "../base/edit-comment-view";

interface Options {
  readonly billId: number;
  readonly commentId: number;
}

/** Changes or deletes what the player has said of a bill. */
export default class EditComment extends EditCommentView<Options> {
  protected override readonly praisesChanges = false;
  override readonly data = load({
    comment: { pointer: "cityHall.comment.edit", ...this.#ids },
  });

  protected get body() {
    return this.loaded.comment.comment.BillComment.body;
  }

  protected update(body: string) {
    return this.outcomeOf("cityHall.comment.update", { ...this.#ids, body });
  }

  protected remove() {
    return this.outcomeOf("cityHall.comment.delete", this.#ids);
  }

  /**
   * A getter rather than a field, because `data` reads it while the fields are still being set up.
   */
  get #ids() {
    const { billId, commentId } = this.options;
    return { billId, commentId };
  }
}
