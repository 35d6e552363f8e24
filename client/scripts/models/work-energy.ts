/** How much energy players can put into their work at once. */
export const workAmounts: readonly number[] = [10, 50, 100];

/** The most that can be put into work when there is this much energy; 0 when that is too little. */
export const mostFor = (energy: number): number =>
  Math.max(0, ...workAmounts.filter((amount) => amount <= energy));
