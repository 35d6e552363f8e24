import { movesLittle } from "../../platform/device";
import type { OptionsOf, Pointer, ReplyOf } from "../../requests";
import type { Comment } from "../../requests/replies/comments";
import type { QMItemView } from "../base/item-view";
import { followKeyboard } from "./keyboard";

/** What a draft needs of its screen. */
type Host = Pick<
  QMItemView,
  "app" | "element" | "signal" | "problem" | "loadEnds" | "outcomeOf" | "render" | "showFailure"
> & {
  readonly writesOn: true;
};

interface Source {
  /** What the screen shows of all that was written there. */
  readonly sent: () => readonly Pick<Comment, "user_id" | "body">[];
}

/**
 * What a player is writing to others, for the shared `writingFooter` to show. It outlives redraws,
 * reloads and refusals.
 */
export class Draft {
  text = "";

  readonly #screen: Host;
  readonly #source: Source;

  constructor(screen: Host, source: Source) {
    this.#screen = screen;
    this.#source = source;
    // Heard also while a message is on its way: the player goes on writing the next one.
    const write = ({ target }: Event) => {
      if (target instanceof HTMLTextAreaElement) this.text = target.value;
    };
    screen.element.addEventListener("input", write, { signal: screen.signal });
    followKeyboard(screen);
  }

  /** Sends what is written; it leaves the text box once the server has taken it. */
  async send<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
  ): Promise<ReplyOf<P> | undefined> {
    const { text } = this;
    const { reply, error } = await this.#screen.outcomeOf(pointer, options);
    if (error) this.#screen.showFailure(error);
    else if (this.text.startsWith(text)) this.text = this.text.slice(text.length);
    this.#screen.render();
    return reply;
  }

  /** Sends a comment, and shows the player where it stands among the others. */
  async sendAndShow<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
  ): Promise<ReplyOf<P> | undefined> {
    const { text } = this;
    const reply = await this.send(pointer, options);
    if (!reply) return undefined;
    await this.#screen.loadEnds();
    // What it was about may have gone meanwhile.
    if (this.#screen.problem) return reply;
    const comment = this.#screen.element.querySelectorAll(".c-comment")[this.#placeOf(text)];
    comment?.scrollIntoView({ block: "center", behavior: movesLittle() ? "auto" : "smooth" });
    return reply;
  }

  /** Where the player's words stand among all that was written; -1 if they don't. */
  #placeOf(text: string): number {
    const { userId } = this.#screen.app;
    return this.#source
      .sent()
      .findLastIndex(({ user_id, body }) => user_id === userId && body === text.trim());
  }
}
