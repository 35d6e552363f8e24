/** Moves the decimal point in the number's text: multiplying 1.005 by 100 gives less than 100.5. */
function shift(value: number, places: number): number {
  const [digits, exponent = "0"] = String(value).split("e");
  return Number(`${digits}e${Number(exponent) + places}`);
}

/** To the nearest value with so many decimals, halves upwards. */
export const round = (value: number, decimals = 2): number =>
  shift(Math.round(shift(value, decimals)), -decimals);

export const floor = (value: number, decimals = 2): number =>
  shift(Math.floor(shift(value, decimals)), -decimals);

/** Drops the decimals beyond those asked for, and rounds nothing up. */
export const cut = (value: number, decimals: number): number =>
  Number.isInteger(value) ? value : shift(Math.trunc(shift(value, decimals)), -decimals);

/** With all its decimals and the thousands set apart: 1 234 567.90. */
export function formatNumber(
  value: number | null | undefined,
  decimals = 2,
  point = ".",
  space = " ",
): string {
  if (value == null || Number.isNaN(value)) return "";
  const [whole = "", fraction] = value.toFixed(decimals).split(".");
  const grouped = whole.length > 3 ? whole.replace(/\B(?=(\d{3})+$)/g, space) : whole;
  return fraction ? grouped + point + fraction : grouped;
}

const groups = ["K", "M", "G", "T", "P", "E"];

/**
 * An amount with each of its groups of thousands named: 1M 234K 567.50. It is counted in whole
 * cents, so that no binary fraction shows. Amounts below a thousand stay as they are.
 */
export function numberFormat(amount: number | string): string {
  if (!(Number(amount) >= 1000)) return String(amount);
  let rest = Math.round(shift(Number(amount), 2));
  const parts: string[] = [];
  for (const [index, name] of [...groups.entries()].reverse()) {
    const unit = 100 * 1000 ** (index + 1);
    if (rest >= unit) parts.push(`${Math.floor(rest / unit)}${name}`);
    rest %= unit;
  }
  if (rest > 0) parts.push((rest / 100).toFixed(rest % 100 ? 2 : 0));
  return parts.join(" ");
}
