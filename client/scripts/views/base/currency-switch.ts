import type { Currency } from "../../requests/contract";

/** The currency of a form, which the shared `currencyChoice` shows; its hook `o-switcher` changes it. */
export class CurrencySwitch {
  readonly #screen: { render(): void };
  readonly #usual: () => Currency;
  #chosen: Currency | undefined;

  /** Until the player chooses, the `usual` currency holds, which may depend on what the screen loads. */
  constructor(screen: { render(): void }, usual: () => Currency = () => "zd") {
    this.#screen = screen;
    this.#usual = usual;
  }

  get current(): Currency {
    return this.#chosen ?? this.#usual();
  }

  readonly change = (): void => {
    this.#chosen = this.current === "zd" ? "zg" : "zd";
    this.#screen.render();
  };

  /** Forgets what the player has chosen. */
  reset(): void {
    this.#chosen = undefined;
  }
}
