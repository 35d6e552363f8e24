import { tr } from "../texts";
import { replace } from "./strings";

const filled = (text: string | number, key: string) => replace({ "{text}": text }, tr(key));

/** "Good job!" Some texts of some languages bring the sign along. */
export const exclaimed = (text: string): string =>
  /!\s*$/.test(text) ? text : filled(text, "{text}!");

/** A name that somebody has given to a thing, in the quotation marks of the player's language. */
export const quoted = (name: string): string => filled(name, "«{text}»");

/** "Trainer (Level 3)" */
export const withLevel = (name: string, level: string | number): string =>
  replace({ "{name}": name, "{level}": level }, tr("{name} (level {level})"));

/** 5%, or %5 where the sign stands first. A minus stays ahead of both. */
export const percent = (figure: string | number): string =>
  String(figure).replace(/[^-+].*/, (size) => filled(size, "{text}%"));

/** A figure with what it counts: "30 dAdizuro". */
export const measured = (figure: string | number, measure: string): string =>
  measure.trim() === "%" ? percent(figure) : `${figure}${measure}`;
