import { mostFor } from "../../models/energy";
import type { EnergyChoice } from "../../templates/parts/energy-choice";
import { tr } from "../../texts";
import type { QMItemView } from "./item-view";
import type { Tap } from "./taps";

/** What the choice needs of its screen. */
type Host = Pick<QMItemView, "app" | "signal" | "isLoaded" | "render"> & {
  readonly loaded: {
    readonly info: { readonly user: { readonly User: { readonly energy: number } } };
  };
};

interface Habits {
  /** The energy that is chosen at first. */
  readonly activeEnergy?: number | undefined;
  /** True: the player may try more than they have, and the game server has the word. */
  readonly isUnlimited?: boolean;
}

/**
 * The energy that a player puts into an action. The shared `energyChoice` shows it, and its hook
 * `js-energy-choice` changes it.
 */
export class EnergyToSpend {
  /** What the player has chosen, whether or not there is enough energy for it. */
  activeEnergy: number;

  readonly #screen: Host;
  /** Stands in place of the player's energy. */
  #maxEnergyLimit: number | undefined;

  constructor(screen: Host, { activeEnergy = 50, isUnlimited = false }: Habits = {}) {
    this.#screen = screen;
    this.activeEnergy = activeEnergy;
    if (isUnlimited) this.#maxEnergyLimit = Number.POSITIVE_INFINITY;
    else this.#followPlayer();
  }

  #followPlayer(): void {
    const screen = this.#screen;
    const { app, signal } = screen;
    app.userEvents.on("popup:closed", () => this.setMaxButton(), { signal });
    app.shortInfo.view?.on("render", () => screen.render(), { signal });
  }

  /** What the shared `energyChoice` shows. */
  get choice(): EnergyChoice {
    const { energy } = this;
    return { energy, chosen: Math.min(this.activeEnergy, mostFor(energy)) };
  }

  /** How much there is to spend: as much as the header shows, which learns of every change. */
  get energy(): number {
    const { app, loaded } = this.#screen;
    return this.#maxEnergyLimit ?? app.shortInfo.view?.energy ?? loaded.info.user.User.energy;
  }

  readonly changeEnergy = ({ element }: Tap): void => {
    this.activeEnergy = Number(element.dataset.value);
    this.#screen.render();
  };

  /** Chooses as much as the energy allows. */
  setMaxButton(): void {
    if (!this.#screen.isLoaded) return;
    this.activeEnergy = mostFor(this.energy) || this.activeEnergy;
    this.#screen.render();
  }

  /** Lets the player spend no more than this, whatever they have; without a limit, what they have counts. */
  setMaxEnergyLimit(limit?: number): void {
    if (limit === this.#maxEnergyLimit) return;
    this.#maxEnergyLimit = limit;
    this.setMaxButton();
  }

  /**
   * How much the action takes; 0 where there is too little energy for any: then the player is told, and
   * finds the way to more.
   */
  settle(): number {
    const { chosen } = this.choice;
    const { screens } = this.#screen.app;
    const refusal = { msg: tr("Not enough energy"), lacksEnergy: true };
    if (chosen === 0) screens.modal("common/info-popup", refusal);
    else this.activeEnergy = chosen;
    return chosen;
  }
}
