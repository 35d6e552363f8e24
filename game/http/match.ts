import { descriptions, type Pointer, type requests } from "../../client/scripts/requests";
import type { OptionNames, RequestDescription } from "../../client/scripts/requests/contract";
import { type Received, type ReceivedOption, readForm } from "./read-form";

export type ReceivedOptions<P extends Pointer> = {
  readonly [Name in OptionNames<(typeof requests)[P]>]?: Received;
};

export interface ReceivedRequest {
  readonly pointer: Pointer;
  readonly options: Readonly<Record<string, Received>>;
}

/** One address of a request, read backwards. */
interface Route {
  readonly pointer: Pointer;
  readonly description: RequestDescription;
  readonly path: RegExp;
  /** Query fields that always hold the same text, and those that hold an option. */
  readonly fixed: readonly (readonly [name: string, text: string])[];
  readonly query: readonly (readonly [name: string, option: string])[];
  /** The options that make the client choose this address. */
  readonly chosenFor: readonly ReceivedOption[];
}

const slot = /\{(\w+).*?\}/;

const routes = (Object.keys(descriptions) as Pointer[])
  .flatMap(routesTo)
  .toSorted((one, other) => other.fixed.length - one.fixed.length);

/**
 * The request behind what the client has sent, the inverse of `urlOf` and `formOf`. Of several with
 * one address it is the first whose form fits.
 */
export function match(
  method: string,
  address: URL,
  form = new URLSearchParams(),
): ReceivedRequest | undefined {
  for (const route of routes) {
    if (method !== (route.description.method ?? "GET")) continue;
    const inAddress = readAddress(route, address);
    const inForm = inAddress && readForm(route.description.data, form);
    if (!inForm) continue;
    return { pointer: route.pointer, options: Object.fromEntries([...inAddress, ...inForm]) };
  }
  return undefined;
}

function readAddress(route: Route, { pathname, searchParams }: URL): ReceivedOption[] | undefined {
  const path = route.path.exec(pathname);
  if (!path || route.fixed.some(([name, text]) => searchParams.get(name) !== text)) {
    return undefined;
  }
  const options = [...route.chosenFor];
  for (const [name, value] of Object.entries(path.groups ?? {})) {
    if (value !== undefined) options.push([name, decodeURIComponent(value)]);
  }
  for (const [name, option] of route.query) {
    const value = searchParams.get(name);
    if (value !== null) options.push([option, value]);
  }
  return options;
}

function routesTo(pointer: Pointer): Route[] {
  const { url, choose = {} } = descriptions[pointer];
  if (typeof url !== "string") {
    const values = Object.entries(choose).filter(([, value]) => value !== null);
    const chosenFor = values.map(([name, value]): ReceivedOption => [name, String(value)]);
    return [routeTo(pointer, url[0], chosenFor), routeTo(pointer, url[1])];
  }
  // An address that the client has picked itself is that of another request.
  return url.includes("{*") ? [] : [routeTo(pointer, url)];
}

function routeTo(pointer: Pointer, url: string, chosenFor: Route["chosenFor"] = []): Route {
  const [path = "", query = ""] = url.split(/\[?\?/);
  const pattern = path
    .replaceAll(".", "\\.")
    .replace(/\[(.*?)\]/g, "(?:$1)?")
    .replace(new RegExp(slot, "g"), "(?<$1>[^/]*?)");
  const fields = [...new URLSearchParams(query.replace(/[[\]]/g, ""))];
  return {
    pointer,
    description: descriptions[pointer],
    path: new RegExp(`^${pattern}$`),
    fixed: fields.filter(([, source]) => !slot.test(source)),
    query: fields
      .filter(([, source]) => slot.test(source))
      .map(([name, source]) => [name, source.replace(slot, "$1")]),
    chosenFor,
  };
}
