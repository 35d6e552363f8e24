import type { Trade } from "../models/trades";
import type { CompanyInBrief } from "../server/host";
import { type Place, placeOf } from "./screen-places";

interface Screen {
  readonly id: string;
  readonly kind: string;
  readonly view: { readonly options: object };
}

/** Where companies are run from. What else is done for one, such as buying, has a place of its own. */
const offices: readonly (Place | undefined)[] = ["companies", "city-hall"];

/** Lets the page wear the inks of the place that the player is in. A company lies where such work is done. */
export class ScreenLight {
  /** By the ids of companies. */
  readonly #trades = new Map<unknown, Trade>();
  #screens: readonly Screen[] = [];

  /** Companies are known from any list, before their own screens have loaded. */
  learn(companies: readonly CompanyInBrief[]): void {
    for (const { id, trade } of companies) if (trade) this.#trades.set(id, trade);
    this.#shine();
  }

  /** Takes the open screens, from the bottom up. */
  follow(screens: readonly Screen[]): void {
    this.#screens = screens;
    this.#shine();
  }

  #shine(): void {
    // Popups stay in the place where they open.
    const screen = this.#screens.findLast(({ id, kind }) => kind !== "modal" && placeOf(id));
    const place = screen && placeOf(screen.id);
    const trade = screen && offices.includes(place) ? this.#tradeOn(screen) : undefined;
    const { dataset } = document.body;
    dataset.place = trade ? "work" : (place ?? "home");
    if (trade) dataset.trade = trade;
    else delete dataset.trade;
  }

  #tradeOn({ view: { options } }: Screen): Trade | undefined {
    return "companyId" in options ? this.#trades.get(options.companyId) : undefined;
  }
}
