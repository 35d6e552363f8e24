/*
 * Builds the list of texts that translators read, grouped by the screens that show them. When the
 * module loads, each file is matched with the views that reach it; list() then has the lookups
 * read from the client's code, joins them by key with the English dictionary and prints the
 * entries under one place each. Reading the lookups ends with closing the type check, which
 * nothing here may need afterwards.
 */
import { reach, sources } from "../../client/scripts/test-sources.ts";
import { close } from "./code.ts";
import { english, languagesWithout } from "./english.ts";
import { readLookups } from "./lookups.ts";
import { sentKeys } from "./sent-keys.ts";

/** The screens that each file of the client is part of. */
const screensOf = new Map<string, string[]>(Object.keys(sources).map((file) => [file, []]));
for (const [view, code] of Object.entries(sources))
  if (view.startsWith("views/") && code.includes("export default class"))
    for (const file of reach(view)) screensOf.get(file)?.push(nameOf(view));

function nameOf(file: string): string {
  // "templates/users/property.ts" becomes "users/property", the form that an area is compared
  // with.
  return file.replace(/^(views|templates)\/|\.ts$/g, "");
}

/** The screens that show what a file says, or the file's own name where those are many or none. */
function placesOf(file: string): readonly string[] {
  const screens = screensOf.get(file) ?? [];
  // One to five screens are named; a file shared by six or more goes by its own name.
  return screens.length > 0 && screens.length < 6 ? screens : [nameOf(file)];
}

interface Saying {
  readonly places: Set<string>;
  readonly sentences: Set<string>;
}

/** Where each key's text stands, and in which sentences. */
function readSayings(): ReadonlyMap<string, Saying> {
  const sayings = new Map<string, Saying>();
  const add = (key: string, file: string, sentence?: string) => {
    const saying = sayings.get(key) ?? { places: new Set(), sentences: new Set() };
    for (const place of placesOf(file)) saying.places.add(place);
    if (sentence) saying.sentences.add(sentence);
    sayings.set(key, saying);
  };
  for (const [key, uses] of readLookups().keys)
    for (const { file, sentence } of uses) add(key, file, sentence);
  // Lookups fed by the server are keyed as "file: code", so what stands before the first colon is
  // the file. No sentence is known for them.
  for (const [lookup, keys] of Object.entries(sentKeys))
    for (const key of keys) add(key, lookup.split(":")[0] ?? "");
  close();
  return sayings;
}

/**
 * Stands in for keys that no lookup was found to use.
 */
const elsewhere: Saying = {
  places: new Set(["screens that may come from the game server"]),
  sentences: new Set(),
};

const few = (places: readonly string[]) =>
  places.length > 8 ? `${places.slice(0, 8).join(", ")} …` : places.join(", ");

/** All texts of the places whose names begin so, by places. */
export function list(area = ""): string {
  const sayings = readSayings();
  const byPlace = new Map<string, string[]>();
  for (const { id, variable: key, translation: text } of english) {
    const { places, sentences } = sayings.get(key) ?? elsewhere;
    // Places within the area come first, and the sort keeps the order of equals. For the area
    // "users", the places "home" and "users/property" put the entry under "users/property", with
    // "also on home" below it.
    const [place, ...others] = [...places].toSorted(
      (one, other) => Number(other.startsWith(area)) - Number(one.startsWith(area)),
    );
    // The first place is enough to check, since a match would have been sorted there. An empty
    // area matches every place.
    if (!place?.startsWith(area)) continue;
    const lacking = languagesWithout(key);
    const entry = [
      `${id}  ${key}`,
      ...(text === key ? [] : [`    = ${text}`]),
      ...(lacking.length > 0 ? [`    not yet in ${lacking.join(", ")}`] : []),
      ...[...sentences].map((sentence) => `    in “${sentence.replace("[]", `[${text}]`)}”`),
      ...(others.length > 0 ? [`    also on ${few(others)}`] : []),
    ];
    byPlace.set(place, [...(byPlace.get(place) ?? []), ...entry]);
  }
  return [...byPlace]
    .toSorted(([one], [other]) => one.localeCompare(other))
    .map(([place, entries]) => `\n${place}\n\n${entries.join("\n")}`)
    .join("\n");
}
