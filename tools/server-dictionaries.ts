import { mkdir, readdir, readFile, writeFile } from "node:fs/promises";
import { join } from "node:path";
import type { Plugin } from "vite";
import type { Dictionary } from "../client/scripts/models/translation.ts";

/** What screens look up, and what only the game server says. */
export const folders = ["client/scripts/translations", "server-texts"];

/** What nobody would see in the file. */
const invisible = /[\u00a0\u200b\ufeff]/g;
const escaped = (sign: string) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`;

/** One text a line, in the form in which the game server keeps them. */
export function fileOf({ translationsLastUpdate, translations }: Dictionary): string {
  const texts = translations.map((text) =>
    JSON.stringify(text).replaceAll("/", "\\/").replaceAll(invisible, escaped),
  );
  const head = `{"translationsLastUpdate":${translationsLastUpdate},"translations":[`;
  return [head, texts.join(",\n"), "]}", ""].join("\n");
}

/** All texts of each language, by the name of its file. */
export async function completeDictionaries(): Promise<ReadonlyMap<string, string>> {
  const languages = new Map<string, Dictionary>();
  for (const folder of folders)
    for (const name of await readdir(folder)) {
      const { translations, ...dictionary }: Dictionary = JSON.parse(
        await readFile(join(folder, name), "utf8"),
      );
      const others = languages.get(name)?.translations ?? [];
      languages.set(name, { ...dictionary, translations: [...others, ...translations] });
    }
  return new Map([...languages].map(([name, dictionary]) => [name, fileOf(dictionary)]));
}

/** Puts them beside the client, for the game server to take: players never load them. */
export const serverDictionaries = (): Plugin => ({
  name: "server-dictionaries",
  apply: "build",
  applyToEnvironment: ({ name }) => name === "client",
  async writeBundle({ dir = "" }) {
    const out = join(dir, "../translations");
    await mkdir(out, { recursive: true });
    for (const [name, texts] of await completeDictionaries())
      await writeFile(join(out, name), texts);
  },
});
