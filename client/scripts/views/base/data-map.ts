import type { OptionsOf, Pointer, ReplyOf } from "../../requests";

/** Fields may be given as functions, which are asked anew at every load. */
type Fields<P extends Pointer> = {
  readonly [Name in keyof OptionsOf<P>]: OptionsOf<P>[Name] | (() => OptionsOf<P>[Name]);
};

/** Something to load: a request, a request with fields, or what a method of the screen gives. */
export type DataEntry =
  { [P in Pointer]: P | ({ readonly pointer: P } & Fields<P>) }[Pointer] | (() => unknown);

export type DataMap = Readonly<Record<string, DataEntry>>;

/** Declares what a screen loads, by the names under which its template finds the replies. */
export const load = <const Map extends DataMap>(map: Map): Map => map;

type LoadedEntry<Entry> = Entry extends Pointer
  ? ReplyOf<Entry>
  : Entry extends { readonly pointer: infer P extends Pointer }
    ? ReplyOf<P>
    : Entry extends () => infer Value
      ? Awaited<Value>
      : never;

/** The replies to a data map. */
export type Loaded<Map> = { readonly [Key in keyof Map]: LoadedEntry<Map[Key]> };

/** The request behind an entry with its fields as they are now; none for a method of the screen. */
export function requestOf(
  entry: DataEntry,
): { pointer: Pointer; fields: OptionsOf<Pointer> } | undefined {
  if (typeof entry === "function") return undefined;
  if (typeof entry === "string") return { pointer: entry, fields: {} as OptionsOf<Pointer> };
  const { pointer, ...fields } = entry;
  const now = Object.entries(fields).map(([name, value]) => [
    name,
    typeof value === "function" ? value() : value,
  ]);
  return { pointer, fields: Object.fromEntries(now) as OptionsOf<Pointer> };
}
