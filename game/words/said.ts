import { dictionary } from "./dictionary";

type Value = string | number;
type Named<Name extends string> = Readonly<Record<Name, Said>>;

/** The names that a key shows. */
type NamesIn<Key> = Key extends `${string}{${infer Name}}${infer Rest}`
  ? (Name extends `{${infer Inner}` ? Inner : Name) | NamesIn<Rest>
  : never;

/** Most texts show by their keys what they need; the others take values by name or in their order. */
type ValuesFor<Key> = [NamesIn<Key>] extends [never]
  ? readonly Said[] | readonly [Named<string>]
  : readonly [Named<NamesIn<Key>>];

interface CatalogueText {
  readonly key: string;
  readonly values: readonly (Said | Named<string>)[];
}

interface WithFacts {
  readonly text: Said;
  readonly facts: readonly Said[];
}

/**
 * What the game tells somebody: a text that is there in every language, English words of its own, or several
 * of these in a row. Whoever hands it over puts it into the reader's language.
 */
export type Said = Value | CatalogueText | WithFacts | readonly Said[];

/** A text of the dictionaries: `said("PERSONAL_GET_JOB_IN_{{company}}", { company: name })`. */
export const said = <Key extends string>(key: Key, ...values: ValuesFor<Key>): CatalogueText => ({
  key,
  values,
});

/** `Quantity: 5`, or `Quantité : 5`. */
export const labelled = (text: Said, value: Said): Said => [said("{text}:", { text }), " ", value];

/** `5%`, or `%5`. */
export const percent = (figure: Value): Said => said("{text}%", { text: figure });

/** Adds what a text has no gap for: `Rosa hit Rat for 5 hit-points (Pistol)`. */
export const withFacts = (text: Said, ...facts: readonly Said[]): WithFacts => ({ text, facts });

/** {{name}}, {name} and <%= name %>, or %s and %d in their order; %% is a percent sign. */
const gaps = /(?:\{\{?|<%=)\s*([\w.]+)\s*(?:\}\}?|%>)|%[sd%]/g;

/** Some texts have two forms, and the game doesn't know who is a woman. */
const secondForms = /\{\{# female \}\}.*?\{\{\/ female \}\}|\{\{[#/] male \}\}/g;

const isNamed = (value: Said | Named<string> | undefined): value is Named<string> =>
  typeof value === "object" && !Array.isArray(value) && !("key" in value || "facts" in value);

function fill(text: string, { key, values }: CatalogueText, locale: string): string {
  const [first] = values;
  const named = isNamed(first) ? first : {};
  const inOrder = values.filter((value): value is Said => !isNamed(value)).values();
  return text.replaceAll(secondForms, "").replaceAll(gaps, (gap, name) => {
    if (gap === "%%") return "%";
    const value = name ? named[name] : inOrder.next().value;
    if (value === undefined) throw new Error(`${key} has no value for ${gap}`);
    return translated(value, locale);
  });
}

/** The words for a reader of that language; English where it has none. */
export function translated(what: Said, locale = "eng"): string {
  if (typeof what !== "object") return String(what);
  if ("key" in what) {
    const text = dictionary(locale).get(what.key) || dictionary("eng").get(what.key);
    if (!text) throw new Error(`No dictionary has ${what.key}`);
    return fill(text, what, locale);
  }
  if ("facts" in what) {
    const [text, ...facts] = [what.text, ...what.facts].map((part) =>
      translated(part, locale).replace(/\.$/, ""),
    );
    // Some are in brackets when they stand alone.
    return `${text} (${facts.map((fact) => fact.replace(/^\((.*)\)$/, "$1")).join(", ")})`;
  }
  return what.map((part) => translated(part, locale)).join("");
}

/** The name of a shelf, a kind or a property; the English one is its key. */
export const named = (name: string, locale: string): string => translated(said(name), locale);
