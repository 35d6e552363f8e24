import { round } from "../formats/numbers";
import type { Currency } from "../requests/contract";

/** The trainer with whom the player has chosen to train. */
export interface TrainerProgram {
  readonly programId: number;
  readonly licenseId: number;
  /** For the energy that the game server names with the skills. */
  readonly price: number;
  readonly currency: Currency;
  /** By how much a training is worth more. */
  readonly coefficient: number;
}

/** The experience that a training with so much energy brings. */
export const gainOf = (energy: number, { coefficient }: { readonly coefficient: number }) =>
  // 50 times 1.15 is 57.5, though binary fractions make it less.
  round(round(energy * coefficient, 8), 0);

export const priceOf = (energy: number, { price }: TrainerProgram, basicEnergy: number) =>
  ((energy * price) / basicEnergy).toFixed(2);
