import type { QMItemView } from "./item-view";
import { toggled } from "./toggled";

type Screen = Pick<QMItemView, "isBehind" | "on" | "render">;

/** The switches of a screen: they turn at once, and back where the server says no. */
export class Switches<Name> {
  /** Those that stand otherwise than what the screen has loaded says. */
  turned: ReadonlySet<Name> = new Set();
  readonly #screen: Screen;

  constructor(screen: Screen) {
    this.#screen = screen;
  }

  /** `send` ends with the reply if the server accepts, and once the screen has loaded anew. */
  async turn(name: Name, send: () => Promise<object | undefined>): Promise<void> {
    const former = this.turned;
    this.turned = toggled(former, name);
    const reply = await send();
    const settle = () => {
      this.turned = new Set();
    };
    // What was accepted holds, even where it could not be loaded yet.
    if (!reply) this.turned = former;
    else if (this.#screen.isBehind) this.#screen.on("data:loaded", settle, { once: true });
    else settle();
    this.#screen.render();
  }
}
