import type { CallOutcome } from "../../server/call";
import { editComment } from "../../templates/parts/edit-comment";
import { tr } from "../../texts";
import { fieldValue } from "./forms";
import { QMItemView } from "./item-view";
import type { EventMap, Tap } from "./taps";

/** The base of screens where players change or delete a comment of theirs. */
export abstract class EditCommentView<Extra extends object = object> extends QMItemView<Extra> {
  override title = "Comment";
  override className = "dont-reload";
  override readonly hasLowScene = true;
  override get events(): EventMap {
    return {
      "input js-comment": this.write,
      "click js-save": this.saveChanges,
      "click js-delete": this.deleteComment,
    };
  }

  /** False: where the comment stands, the change itself tells enough. */
  protected readonly praisesChanges: boolean = true;
  /** What the comment says now. */
  protected abstract readonly body: string;
  #changed: string | undefined;

  protected template() {
    return editComment({ text: this.#text });
  }

  protected abstract update(body: string): Promise<CallOutcome<object>>;
  protected abstract remove(): Promise<CallOutcome<object>>;

  get #text(): string {
    return this.#changed ?? this.body;
  }

  write(tap: Tap) {
    this.#changed = fieldValue(tap);
    this.render();
  }

  /** What was refused stays, to be changed once more. */
  async saveChanges() {
    if (this.#text === "") return this.showMessage(tr("Comment cannot be empty"));
    const { reply, error } = await this.update(this.#text);
    if (error) return this.showFailure(error);
    this.back();
    if (this.praisesChanges) this.showSuccess(reply, "Well done");
  }

  async deleteComment() {
    const { reply, error } = await this.remove();
    this.back();
    if (error) this.showFailure(error);
    if (reply) this.showSuccess(reply, "Well done");
  }
}
