/*
 * Builds a request's address from its template and the caller's options. urlOf chooses the
 * template, then addressOf settles the bracketed pieces before it fills the slots, while the
 * slots' names can still be checked.
 */
import type { RequestDescription, RequestValues } from "./contract";

const optionalPiece = /\[(.*?)\]/g;
const slot = /\{(\*?)(\w+)(?:=([^}]*)|(!))?\}/g;

/** Fills an address template; `RequestDescription` tells how templates read. */
export const addressOf = (template: string, options: RequestValues): string =>
  template
    .replace(optionalPiece, (_, piece: string) => (isComplete(piece, options) ? piece : ""))
    .replace(slot, (_, asItStands: string, name: string, standIn?: string) => {
      const text = String((standIn ? options[name] || standIn : options[name]) ?? "");
      return asItStands ? text : encodeURIComponent(text);
    });

/** The address that a call with these options goes to. */
export function urlOf({ url, choose = {} }: RequestDescription, options: RequestValues): string {
  if (typeof url === "string") return addressOf(url, options);
  const isFirst = Object.entries(choose).every(
    ([name, value]) => (options[name] ?? null) === value,
  );
  return addressOf(url[isFirst ? 0 : 1], options);
}

const isComplete = (piece: string, options: RequestValues) =>
  Array.from(piece.matchAll(slot)).every(
    ([, , name = "", standIn, notEmpty]) =>
      standIn || (notEmpty ? options[name] : options[name] != null),
  );
