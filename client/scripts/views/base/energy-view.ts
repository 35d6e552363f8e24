import { mostFor } from "../../models/energy";
import type { EnergyChoice } from "../../templates/parts/energy-choice";
import { QMItemView } from "./item-view";
import type { EventMap, Tap } from "./taps";

interface Options {
  /** The energy that is chosen at first. */
  readonly activeEnergy?: number;
}

/** The base of screens where the player chooses how much energy to spend, with the shared `energyChoice`. */
export abstract class EnergyView<Extra extends object = object> extends QMItemView<
  Options & Extra
> {
  override get events(): EventMap {
    return { "click js-energy-choice": this.changeEnergy };
  }

  activeEnergy = this.options.activeEnergy ?? 50;

  /** The player's energy when the screen loaded. */
  protected abstract get loadedEnergy(): number;

  override initialize() {
    super.initialize();
    const { signal } = this;
    const { shortInfo, userEvents } = this.app;
    userEvents.on("energy:updated", (energy) => this.updateEnergyField(energy), { signal });
    userEvents.on("popup:closed", () => this.setMaxButton(), { signal });
    shortInfo.view?.on("render", () => this.render(), { signal });
  }

  /** How much there is to spend: as much as the header shows, which learns of every change. */
  get energy(): number {
    return this.app.shortInfo.view?.energy ?? this.loadedEnergy;
  }

  /** What the action takes: as much as the energy allows of what was chosen, 0 when that is too little. */
  get spends(): number {
    return Math.min(this.activeEnergy, mostFor(this.energy));
  }

  /** What the shared `energyChoice` shows. */
  protected get energyChoice(): EnergyChoice {
    return { energy: this.energy, chosen: this.spends };
  }

  changeEnergy({ element }: Tap) {
    this.activeEnergy = Number(element.dataset.value);
    this.render();
  }

  /** Chooses as much as the energy allows. */
  setMaxButton() {
    if (!this.isLoaded) return;
    this.activeEnergy = mostFor(this.energy) || this.activeEnergy;
    this.render();
  }

  updateEnergyField(energy?: number) {
    if (energy === undefined) this.invalidateCacheAndReload();
  }
}
