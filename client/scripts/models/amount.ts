import { round } from "../formats/numbers";

/** A text that is no number, such as "1,5". */
export const isNoNumber = (typed: string): boolean => Number.isNaN(Number(typed));

/**
 * A typed sum as the game server reads it, with its cents behind a point: many phones offer only a comma.
 * With three digits behind it, a comma may as well set thousands apart, so it stays, and the sum is refused.
 */
export const withPoint = (typed: string): string =>
  typed.replace(/^(\s*[-+]?\d*),(\d{0,2}\s*)$/, "$1.$2");

/** A typed sum, 0 where nothing is typed; NaN where the text is no number, such as "1,500". */
export const sumIn = (typed: string): number => Number(withPoint(typed));

export const isNoSum = (typed: string): boolean => isNoNumber(withPoint(typed));

/** The sum that a text begins with; NaN where it begins with none, or where a comma leaves it open. */
export function sumAtStart(typed: string): number {
  const text = withPoint(typed);
  return text.includes(",") ? Number.NaN : Number.parseFloat(text);
}

/** The text key of why a typed text is no sum; nothing where it is one, be it 0. */
export function whyNoSum(typed: string): string | undefined {
  if (typed.trim() === "") return "Specify the sum";
  return isNoSum(typed) ? "The amount can only consist of digits" : undefined;
}

/** The text key of why money can't be moved; nothing where it can. */
export const problemWith = (typed: string): string | undefined =>
  whyNoSum(typed) ?? (sumIn(typed) > 0 ? undefined : "The amount must be greater than zero");

/** What a part of an amount comes to, without the noise of binary fractions: 3 % of 12.5 is 0.375. */
export const percentOf = (amount: number, percent: number): number =>
  round((amount * percent) / 100, 8);
