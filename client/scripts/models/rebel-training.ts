/**
 * What partisans pay to get better at something by so many levels. Each level that they may reach
 * costs twice the one below it; beginners pay for the first lesson besides.
 */
export function trainingCost(level: number, raises: number, price: number): number {
  const reached = level + raises;
  if (raises <= 0 || reached <= 1) return 0;
  if (reached <= 2) return price;
  return price * 2 ** (reached - 2) + (level === 1 ? price : 0);
}
