const numbers = (from: number, to: number, step = 1) =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, index) => from + index * step);

/** How long a product can be made to last, from what its class lasts by itself. */
export function durabilities(base: number): readonly number[] {
  if (base === 0) return numbers(10, 100, 10);
  return numbers(base, 10 * base, base >= 100 ? base : 10);
}

const farthest = 10;

export const distances = (base: number): readonly number[] =>
  numbers(Math.min(base || 1, farthest), Math.max(base, farthest));

export const quantities: readonly number[] = numbers(0, 1000);
