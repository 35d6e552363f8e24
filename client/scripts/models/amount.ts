import { round } from "../formats/numbers";

/** A text that is no number, such as "1,5". */
export const isNoNumber = (typed: string): boolean => Number.isNaN(Number(typed));

/** The text key of why money can't be moved; nothing where it can. */
export function problemWith(typed: string): string | undefined {
  if (typed.trim() === "") return "Specify the sum";
  if (isNoNumber(typed)) return "The amount can only consist of digits";
  return Number(typed) > 0 ? undefined : "The amount must be greater than zero";
}

/** What a part of an amount comes to, without the noise of binary fractions: 3 % of 12.5 is 0.375. */
export const percentOf = (amount: number, percent: number): number =>
  round((amount * percent) / 100, 8);
