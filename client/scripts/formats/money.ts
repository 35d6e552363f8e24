import { cut, formatNumber } from "./numbers";

const units = [
  { from: 1e12, size: 1e12, suffix: "T" },
  { from: 1e9, size: 1e9, suffix: "B" },
  { from: 1e6, size: 1e6, suffix: "M" },
  { from: 1e4, size: 1e3, suffix: "K" },
];

/** Each letter stands for a thousand times the one before it. */
const longSuffixes = "KMBTqQsSONdUD!@#$";

/** Digits of any length, which a number could not hold. */
function shortenDigits(digits: string): string {
  if (digits.length <= 4) return digits;
  const thousands = Math.min(Math.ceil(digits.length / 3) - 1, longSuffixes.length);
  return digits.slice(0, -3 * thousands) + longSuffixes[thousands - 1];
}

/**
 * The short form of an amount, with exactly so many decimals: 15.99K. It is cut and never rounded
 * up, so that nobody sees more money than there is. Of a text such as "zd:12345678901234567890"
 * the digits behind the colon are taken.
 */
export function formatCurrency(value: number | string | null | undefined, decimals = 0): string {
  if (value == null || value === "" || Number.isNaN(value)) return "";
  const text = String(value);
  const colon = text.indexOf(":");
  if (colon >= 0) return shortenDigits(text.slice(colon + 1));
  const amount = Number(text);
  const unit = units.find(({ from }) => Math.abs(amount) >= from);
  return cut(amount / (unit?.size ?? 1), decimals).toFixed(decimals) + (unit?.suffix ?? "");
}

/** The whole amount, with cents where it has any: 1 254, or 12 400.50. It is never rounded up either. */
export const fullAmount = (amount: number): string =>
  formatNumber(cut(amount, 2), Number.isInteger(amount) ? 0 : 2);
