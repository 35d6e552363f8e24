import { distance } from "fastest-levenshtein";
import { onServer } from "../models/server-address";

// Pictures on the game server

type PictureName = string | number | null | undefined;

const avatarFile = (file: string) => onServer(`/img_origin/avatars/${file}`);

/** The large picture of a player; a player without one gets the server's stand-in. */
export const avatar = (name: PictureName): string =>
  avatarFile(`${String(name ?? "0").replace(/\..*/, "")}.png`);

/** The small picture of a player, for rows and the header. */
export const minAvatar = (name: PictureName): string =>
  avatarFile(name == null ? "0_min.png" : `${String(name).replace(/[._].*/, "")}_avatar.png`);

export const media = (path: string): string => onServer(`/${path}`);

// Texts

/** Shortens a text to a length, the ellipsis included. */
export function truncate(text: string, length: number): string {
  if (text.length <= length) return text;
  const start = text.slice(0, Math.max(0, length - 1));
  const halfAnEmoji = /[\uD800-\uDBFF]$/;
  return `${start.replace(halfAnEmoji, "")}…`;
}

/** Replaces every occurrence, taking both texts literally. */
export const stringReplace = (search: string, replacement: string, subject: string): string =>
  subject.split(search).join(replacement);

/** Fills the placeholders of a text: `replace({ "{{price}}": 5 }, tr("…"))`. */
export const replace = (values: Record<string, string | number>, text: string): string =>
  Object.entries(values).reduce(
    (filled, [placeholder, value]) => stringReplace(placeholder, String(value), filled),
    text,
  );

const slavicPlural = new Intl.PluralRules("ru");

/** The form of a word that goes with a count, of the three that Slavic languages have. */
export function declOfNum(count: number, [one, few, many]: readonly [string, string, string]) {
  const form = slavicPlural.select(count);
  if (form === "one") return one;
  return form === "few" ? few : many;
}

// Names that players type

/** Whether a name begins with what was typed, give or take `maxDiff` wrong letters. */
export function matchName(name: string, typed: string, maxDiff = 0): boolean {
  const start = name.slice(0, typed.length);
  const difference = distance(start.toLowerCase(), typed.toLowerCase());
  return difference <= maxDiff && typed.length > 2 * difference;
}

/** Drops what no player's name contains: all but Latin, Russian and Polish letters, digits, dots. */
export const filterUsername = (typed: string): string =>
  typed.replace(/[^a-zа-яёąćęłńóśźż0-9.\s]/gi, "").trim();
