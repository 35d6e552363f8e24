import type { Comment } from "../../requests/replies/comments";
import { tr } from "../../texts";
import type { EventMap, Tap } from "../base/taps";
import { WritingView } from "./writing-view";

/** The base of screens with the shared `comments` and `commentBox`, such as an article with what readers say of it. */
export abstract class DiscussionView<Extra extends object = object> extends WritingView<Extra> {
  override get events(): EventMap {
    return { "submit js-comment-form": this.sendComment, "click js-edit": this.editComment };
  }

  protected abstract get comments(): readonly Pick<Comment, "user_id" | "body">[];

  /** Sends the comment with `sendText`. */
  protected abstract addComment(text: string): Promise<object | undefined>;

  /** Opens where its author changes a comment. */
  protected abstract openComment(commentId: number): void;

  protected hasWritten(text: string): boolean {
    const { userId } = this.app;
    return this.comments.some(({ user_id, body }) => user_id === userId && body === text.trim());
  }

  async sendComment() {
    if (this.text === "") return this.showMessage(tr("Comment cannot be empty"));
    if (await this.addComment(this.text)) this.reload(false);
  }

  editComment({ element }: Tap) {
    this.openComment(Number(element.dataset.commentId));
  }
}
