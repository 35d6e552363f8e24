import type { OptionsOf, Pointer, ReplyOf } from "../../requests";

/** Fields may be given as functions, which are asked anew at every load. */
type Fields<P extends Pointer> = {
  readonly [Name in keyof OptionsOf<P>]: OptionsOf<P>[Name] | (() => OptionsOf<P>[Name]);
};

type RequestEntry = { [P in Pointer]: P | ({ readonly pointer: P } & Fields<P>) }[Pointer];

/** Something to load: a request, a request with fields, or what a method of the screen gives. */
export type DataEntry = RequestEntry | (() => unknown);

interface Dispensable<Entry extends RequestEntry = RequestEntry> {
  readonly dispensable: Entry;
}

/**
 * Marks a request whose reply is one of several things that a screen shows. Where it fails or is
 * refused, the others still show, and what it brought before or an empty reply stands in for it.
 */
export const dispensable = <const Entry extends RequestEntry>(
  entry: Entry,
): Dispensable<Entry> => ({ dispensable: entry });

export const isDispensable = (entry: DataEntry | Dispensable): entry is Dispensable =>
  typeof entry === "object" && Object.hasOwn(entry, "dispensable");

export type DataMap = Readonly<Record<string, DataEntry | Dispensable>>;

type LoadedEntry<Entry> = Entry extends Pointer
  ? ReplyOf<Entry>
  : Entry extends { readonly pointer: infer P extends Pointer }
    ? ReplyOf<P>
    : Entry extends () => infer Value
      ? Awaited<Value>
      : Entry extends Dispensable<infer Request>
        ? LoadedEntry<Request>
        : never;

declare const replies: unique symbol;

/**
 * A data map as the type of what it brings: a screen that is derived from another may ask for the
 * same in another way.
 */
export type DataFor<Replies> = DataMap & { readonly [replies]?: Replies };

/** The replies to a data map. */
export type Loaded<Map> = Map extends { readonly [replies]?: infer Replies }
  ? NonNullable<Replies>
  : never;

/** Declares what a screen loads, by the names under which its template finds the replies. */
export const load = <const Map extends DataMap>(
  map: Map,
): DataFor<{ readonly [Key in keyof Map]: LoadedEntry<Map[Key]> }> => map;

/** The reply to a single entry. */
export type ReplyTo<Entry extends DataEntry> = LoadedEntry<Entry>;

/** The request behind an entry with its fields as they are now; none for a method of the screen. */
export function requestOf(
  entry: DataEntry | Dispensable,
): { pointer: Pointer; fields: OptionsOf<Pointer> } | undefined {
  if (isDispensable(entry)) return requestOf(entry.dispensable);
  if (typeof entry === "function") return undefined;
  if (typeof entry === "string") return { pointer: entry, fields: {} as OptionsOf<Pointer> };
  const { pointer, ...fields } = entry;
  const now = Object.entries(fields).map(([name, value]) => [
    name,
    typeof value === "function" ? value() : value,
  ]);
  return { pointer, fields: Object.fromEntries(now) as OptionsOf<Pointer> };
}
