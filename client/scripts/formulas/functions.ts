type Callable = (...values: number[]) => unknown;

/** What the player's luck decides is no formula. */
const { random: _, ...calculations } = Object.getOwnPropertyDescriptors(Math);

const ofMath = Object.entries(calculations).flatMap(([name, { value }]) =>
  typeof value === "function" ? [[`Math.${name}`, value] as const] : [],
);

/** The only functions that a formula can call, besides `hasOwnProperty`. */
export const functions: ReadonlyMap<string, Callable> = new Map<string, Callable>([
  ["Number", Number],
  ["parseInt", (text, radix) => Number.parseInt(String(text), radix)],
  ["parseFloat", (text) => Number.parseFloat(String(text))],
  ["Object.keys", Object.keys],
  ...ofMath,
]);

/** Only what was sent: nothing that JavaScript adds to every value. */
export const has = (owner: unknown, name: unknown): boolean =>
  Object.hasOwn(owner as object, name as PropertyKey);

export const read = (owner: unknown, name: unknown): unknown =>
  has(owner, name) ? (owner as Readonly<Record<PropertyKey, unknown>>)[name as string] : undefined;
