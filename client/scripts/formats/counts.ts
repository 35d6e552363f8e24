import { tr, translations } from "../texts";
import { replace } from "./strings";

const forms = ["one", "few", "many", "other"];

/**
 * Of the forms of a word, or of a whole text, the one that goes with a count in the player's language.
 * They stand for one, for a few and for many things, and a fourth one for fractions. A language with fewer
 * forms lists only its own: whatever has none takes the last.
 */
export function declOfNum(count: number, texts: readonly string[]): string {
  const form = new Intl.PluralRules(translations.language).select(count);
  return texts[forms.indexOf(form)] ?? texts.at(-1) ?? "";
}

/** The text that goes with a count, its {count} not filled in yet: "{count} lot | {count} lots". */
export const textFor = (count: number, key: string): string =>
  declOfNum(count, tr(key).split(" | "));

/** `counted(2, "{count} lots")` */
export const counted = (count: number, key: string): string =>
  replace({ "{count}": count }, textFor(count, key));

/** A length of time in the player's language: 2 hours. */
export const inWords = (count: number, unit: "day" | "hour" | "minute" | "second"): string =>
  new Intl.NumberFormat(translations.language, { style: "unit", unit, unitDisplay: "long" }).format(
    count,
  );
