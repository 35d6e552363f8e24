/**
 * Makes one shape of what the game server may send, and never fails. The server is written in PHP: an
 * empty record or map arrives as `[]`, a list as a map, a number or a flag as a text.
 */
export type Read<Value = unknown> = (sent: unknown) => Value;

/** The type that a reader gives: `type Job = Value<typeof job>`. */
export type Value<Reader> = Reader extends Read<infer Shape> ? Shape : never;

export const partsOf = (sent: unknown) =>
  (typeof sent === "object" && sent !== null ? sent : {}) as Readonly<Record<string, unknown>>;

/** Ids are numbers too, so that they can be compared. */
export const number: Read<number> = (sent) => Number(sent) || 0;

export const text: Read<string> = (sent) => (typeof sent === "object" ? "" : String(sent ?? ""));

/** What a text says that holds JSON; nothing where it can't be read. */
export const json: Read = (sent) => {
  try {
    return JSON.parse(text(sent));
  } catch {
    return undefined;
  }
};

export const flag: Read<boolean> = (sent) => Boolean(sent) && sent !== "0";

/** One of a few known words: `word<"item" | "effect">`. */
export const word = <Word extends string>(sent: unknown) => text(sent) as Word;

/** A number, text or flag that may be missing. */
export const optional =
  <V>(read: Read<V>): Read<V | undefined> =>
  (sent) =>
    sent == null || sent === "" ? undefined : read(sent);

const isEmpty = (sent: unknown) =>
  typeof sent === "object" ? Object.keys(sent ?? {}).length === 0 : !sent;

/** A record that is there only when it holds anything, or this part of it does. */
export const maybe =
  <V>(read: Read<V>, part?: string): Read<V | undefined> =>
  (sent) => {
    const parts = partsOf(sent);
    return isEmpty(part ? parts[part] : parts) ? undefined : read(sent);
  };

export const list =
  <V>(read: Read<V>): Read<readonly V[]> =>
  (sent) =>
    Object.values(partsOf(sent)).map((one) => read(one));

/** A map, such as names by their ids. */
export const byKey =
  <V>(read: Read<V>): Read<Readonly<Record<string, V>>> =>
  (sent) =>
    Object.fromEntries(Object.entries(partsOf(sent)).map(([key, one]) => [key, read(one)]));

type Fields = Readonly<Record<string, Read>>;

type OptionalNames<F extends Fields> = {
  [Name in keyof F]: undefined extends Value<F[Name]> ? Name : never;
}[keyof F];

type RecordOf<F extends Fields> = {
  readonly [Name in Exclude<keyof F, OptionalNames<F>>]: Value<F[Name]>;
} & { readonly [Name in OptionalNames<F>]?: Value<F[Name]> };

/** Fields that are not named stay as they were sent. */
export const record =
  <const F extends Fields>(fields: F): Read<RecordOf<F>> =>
  (sent) => {
    const parts = partsOf(sent);
    const read = Object.entries(fields).map(([name, field]) => [name, field(parts[name])]);
    return { ...parts, ...Object.fromEntries(read) };
  };

/** Readers that come when a request first needs them, in a script of their own. */
export interface Lazy<Reader extends Read = Read> {
  readonly load: () => Promise<Reader>;
}

/**
 * For what nobody needs before a certain screen: `const replies = lazy(() => import("./replies/port"))`
 * and then `reply: replies("ship")`, where `ship` is a reader of that file.
 */
export const lazy =
  <Readers extends object>(load: () => Promise<Readers>) =>
  <Name extends keyof Readers>(name: Name): Lazy<Extract<Readers[Name], Read>> => ({
    load: async () => (await load())[name] as Extract<Readers[Name], Read>,
  });
