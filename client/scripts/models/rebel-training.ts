/**
 * What it costs to raise a skill of partisans by so many levels, with the price of the first lesson:
 * each level costs twice the one before.
 */
export function trainingCost(level: number, raises: number, price: number): number {
  const reached = level + raises;
  if (raises <= 0 || reached <= 1) return 0;
  if (reached <= 2) return price;
  return price * 2 ** (reached - 2) + (level === 1 ? price : 0);
}
