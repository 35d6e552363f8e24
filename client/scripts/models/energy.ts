import type { User } from "../requests/player";
import type { ItemType } from "../requests/replies/items";

/** How much energy players can put into their work, or into a training, at once. */
export const energyAmounts: readonly number[] = [10, 50, 100];

/** The most of these amounts that there is enough energy for; 0 when that is too little. */
export const mostFor = (energy: number): number =>
  Math.max(0, ...energyAmounts.filter((amount) => amount <= energy));

/** How many such drinks it takes until more would do nothing; unknown where nothing says what one does. */
export function drinksToFill(
  { energy, max_energy: most }: Pick<User, "energy" | "max_energy">,
  { add_energy: points, restore_energy: percent }: Pick<ItemType, "add_energy" | "restore_energy">,
): number | undefined {
  const gain = Number(points) + (most * Number(percent)) / 100;
  return gain > 0 ? Math.max(0, Math.ceil(Math.round(most - energy) / gain)) : undefined;
}
