import type { OptionNames, RequestDescription } from "./contract";
import { type Pointer, requests } from "./index";

/** An option as it arrives: text, or lists and records of it. */
export type Received = string | readonly Received[] | { readonly [member: string]: Received };

export type ReceivedOptions<P extends Pointer> = {
  readonly [Name in OptionNames<(typeof requests)[P]>]?: Received;
};

export interface ReceivedRequest {
  readonly pointer: Pointer;
  readonly options: Readonly<Record<string, Received>>;
}

type Option = readonly [name: string, value: Received];
type FormField = readonly [keys: readonly string[], value: string];

/** One address of a request, read backwards. */
interface Route {
  readonly pointer: Pointer;
  readonly method: string;
  readonly path: RegExp;
  /** Query fields that always hold the same text, and those that hold an option. */
  readonly fixed: readonly (readonly [name: string, text: string])[];
  readonly query: readonly (readonly [name: string, option: string])[];
  readonly data: RequestDescription["data"];
  /** The options that make the client choose this address. */
  readonly chosenFor: readonly Option[];
}

const slot = /\{(\w+).*?\}/;

const routes = (Object.keys(requests) as Pointer[])
  .flatMap(routesTo)
  .toSorted((one, other) => other.fixed.length - one.fixed.length);

/**
 * The inverse of `urlOf` and `formOf`: the request behind what the client has sent. Of several with
 * one address it is the first whose form fits.
 */
export function match(
  method: string,
  address: URL,
  form = new URLSearchParams(),
): ReceivedRequest | undefined {
  for (const route of routes) {
    const options = method === route.method && optionsIn(route, address, form);
    if (options) return { pointer: route.pointer, options: Object.fromEntries(options) };
  }
  return undefined;
}

function routesTo(pointer: Pointer): Route[] {
  const { url, choose = {} }: RequestDescription = requests[pointer];
  if (typeof url !== "string") {
    const values = Object.entries(choose).filter(([, value]) => value !== null);
    const chosenFor = values.map(([name, value]): Option => [name, String(value)]);
    return [routeTo(pointer, url[0], chosenFor), routeTo(pointer, url[1])];
  }
  // An address that the client has picked itself is that of another request.
  return url.includes("{*") ? [] : [routeTo(pointer, url)];
}

function routeTo(pointer: Pointer, url: string, chosenFor: readonly Option[] = []): Route {
  const { method, data }: RequestDescription = requests[pointer];
  const [path = "", query = ""] = url.split(/\[?\?/);
  const pattern = path
    .replaceAll(".", "\\.")
    .replace(/\[(.*?)\]/g, "(?:$1)?")
    .replace(new RegExp(slot, "g"), "(?<$1>[^/]*?)");
  const fields = [...new URLSearchParams(query.replace(/[[\]]/g, ""))];
  return {
    pointer,
    method: method ?? "GET",
    path: new RegExp(`^${pattern}$`),
    fixed: fields.filter(([, source]) => !slot.test(source)),
    query: fields.flatMap(([name, source]) => {
      const option = slot.exec(source)?.[1];
      return option ? [[name, option] as const] : [];
    }),
    data,
    chosenFor,
  };
}

function optionsIn(route: Route, { pathname, searchParams }: URL, form: URLSearchParams) {
  const path = route.path.exec(pathname);
  const fits = path && route.fixed.every(([name, text]) => searchParams.get(name) === text);
  const inForm = fits && readForm(route.data, form);
  if (!inForm) return undefined;
  const inPath = Object.entries(path.groups ?? {})
    .filter(([, value]) => value !== undefined)
    .map(([name, value]): Option => [name, decodeURIComponent(value)]);
  const inQuery = route.query.flatMap(([name, option]): Option[] => {
    const value = searchParams.get(name);
    return value === null ? [] : [[option, value]];
  });
  return [...route.chosenFor, ...inPath, ...inQuery, ...inForm];
}

/** A form fits when it holds the request's constants and no fields that the request does not send. */
function readForm(data: Route["data"] = {}, form: URLSearchParams): Option[] | undefined {
  if (typeof data === "string") return [];
  const options: Option[] = [];
  const strangers = new Set(form.keys());
  for (const [name, source] of Object.entries(data)) {
    const fields = [...form].filter(([key]) => key === name || key.startsWith(`${name}[`));
    for (const [key] of fields) strangers.delete(key);
    if (typeof source !== "string") {
      if ("constant" in source && form.get(name) !== source.constant) return undefined;
    } else if (fields.length > 0) {
      const values = fields.map(
        ([key, value]): FormField => [keysIn(key.slice(name.length)), value],
      );
      options.push([source.replace(/=.*/, ""), gather(values)]);
    }
  }
  return strangers.size > 0 ? undefined : options;
}

/** `[a][b][]` gives `a`, `b` and the empty key of a list. */
const keysIn = (brackets: string) => (brackets ? brackets.slice(1, -1).split("][") : []);

/** Puts the fields of one option together again. */
function gather(fields: readonly FormField[]): Received {
  const [[[firstKey] = [], text] = [[], ""]] = fields;
  if (firstKey === undefined) return text;
  if (firstKey === "") return fields.map(([, value]) => value);
  const members = new Map<string, FormField[]>();
  for (const [[member = "", ...keys], value] of fields) {
    members.set(member, [...(members.get(member) ?? []), [keys, value]]);
  }
  return Object.fromEntries([...members].map(([member, inner]) => [member, gather(inner)]));
}
