import { distance } from "fastest-levenshtein";

/** Whether a name begins with what was typed, give or take `maxDiff` wrong letters. */
export function matchName(name: string, typed: string, maxDiff = 0): boolean {
  const start = name.slice(0, typed.length);
  const difference = distance(start.toLowerCase(), typed.toLowerCase());
  return difference <= maxDiff && typed.length > 2 * difference;
}
