import type { OptionsOf, Pointer, ReplyOf } from "../../requests";
import { QMItemView } from "../base/item-view";
import { followKeyboard } from "./keyboard";

/**
 * The base of screens where players write to each other, with the shared `writingFooter`. What they
 * are writing outlives redraws, reloads and refusals.
 */
export abstract class WritingView<Extra extends object = object> extends QMItemView<Extra> {
  override readonly holdsWriting = true;
  /** What the player is writing. */
  protected text = "";

  override initialize() {
    super.initialize();
    const { element, signal } = this;
    // Heard also while a message is on its way: the player goes on writing the next one.
    const write = ({ target }: Event) => {
      if (target instanceof HTMLTextAreaElement) this.text = target.value;
    };
    element.addEventListener("input", write, { signal });
    followKeyboard(this);
  }

  /** Whether the screen shows that the player has written this. */
  protected abstract hasWritten(text: string): boolean;

  /** Sends what is written; it leaves the text box once the server has taken it. */
  protected async sendText<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
  ): Promise<ReplyOf<P> | undefined> {
    const { text } = this;
    const { reply, error } = await this.outcomeOf(pointer, options, { doesNotReload: true });
    if (error) this.showFailure(error);
    const hasArrived = error?.isOutcomeUnknown ? await this.#showsNow(text) : reply !== undefined;
    if (hasArrived && this.text.startsWith(text)) this.text = this.text.slice(text.length);
    this.render();
    return reply;
  }

  /** After a lost answer the screen loads anew. */
  async #showsNow(text: string): Promise<boolean> {
    await this.loadEnds();
    return this.isLoaded && !this.problem && this.hasWritten(text);
  }
}
