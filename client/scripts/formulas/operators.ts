/** They do with any values what they do in JavaScript, which the types know of numbers only. */
type Operator = (one: number, other: number) => unknown;

/** A text that doubles in every turn of a loop would soon fill the memory. */
const longestText = 10_000;

function add(one: number, other: number): unknown {
  const sum: unknown = one + other;
  if (typeof sum === "string" && sum.length > longestText) throw new RangeError("too long a text");
  return sum;
}

export const operators = new Map<string, Operator>([
  ["+", add],
  ["-", (one, other) => one - other],
  ["*", (one, other) => one * other],
  ["/", (one, other) => one / other],
  ["%", (one, other) => one % other],
  ["**", (one, other) => one ** other],
  ["|", (one, other) => one | other],
  ["&", (one, other) => one & other],
  ["^", (one, other) => one ^ other],
  ["<<", (one, other) => one << other],
  [">>", (one, other) => one >> other],
  [">>>", (one, other) => one >>> other],
  ["<", (one, other) => one < other],
  ["<=", (one, other) => one <= other],
  [">", (one, other) => one > other],
  [">=", (one, other) => one >= other],
  // biome-ignore lint/suspicious/noDoubleEquals: formulas compare texts with numbers
  ["==", (one, other) => one == other],
  // biome-ignore lint/suspicious/noDoubleEquals: formulas compare texts with numbers
  ["!=", (one, other) => one != other],
  ["===", (one, other) => one === other],
  ["!==", (one, other) => one !== other],
]);

export const signs = new Map<string, (value: number) => unknown>([
  ["+", (value) => +value],
  ["-", (value) => -value],
  ["~", (value) => ~value],
  ["!", (value) => !value],
  ["typeof", (value) => typeof value],
]);
