/** How much energy players can put into their work, or into a training, at once. */
export const energyAmounts: readonly number[] = [10, 50, 100];

/** The most of these amounts that there is enough energy for; 0 when that is too little. */
export const mostFor = (energy: number): number =>
  Math.max(0, ...energyAmounts.filter((amount) => amount <= energy));
