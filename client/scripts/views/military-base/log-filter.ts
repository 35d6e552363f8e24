import type { Tap } from "../base/taps";

/** Which blows of a fight the player wants to see; the shared `battleLog` shows the choice and them. */
export class LogFilter {
  /** Their kind; nothing stands for all. */
  type: string | undefined;
  readonly #screen: { render(): void };

  constructor(screen: { render(): void }) {
    this.#screen = screen;
  }

  /** The second tap on a filter takes it away. */
  readonly selectFilter = ({ element }: Tap): void => {
    const { value } = element.dataset;
    this.type = value === this.type ? undefined : value;
    this.#screen.render();
  };
}
