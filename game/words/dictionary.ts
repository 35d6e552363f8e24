import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { unbroken } from "../../client/scripts/formats/unbroken";
import type { Dictionary } from "../../client/scripts/models/translation";
import { projectFolder } from "../project-folder";

/** What the client's screens look up, and what only the game says. */
const folders = ["client/scripts/translations", "server-texts"];

function textsIn(file: string): readonly (readonly [key: string, text: string])[] {
  if (!existsSync(file)) return [];
  const { translations }: Dictionary = JSON.parse(readFileSync(file, "utf8"));
  return translations.map(({ variable, translation, locale }) => [
    variable,
    unbroken(translation, locale),
  ]);
}

const read = new Map<string, ReadonlyMap<string, string>>();

/** All texts of a language by their keys; none where nobody has translated the game. */
export function dictionary(locale: string): ReadonlyMap<string, string> {
  // It comes from outside and becomes part of a path.
  if (!/^[a-z]{2,5}$/.test(locale)) return new Map();
  const texts =
    read.get(locale) ??
    new Map(folders.flatMap((folder) => textsIn(join(projectFolder, folder, `${locale}.json`))));
  read.set(locale, texts);
  return texts;
}
