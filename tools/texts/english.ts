import { readdirSync, readFileSync } from "node:fs";
import { basename, join } from "node:path";
import type { Dictionary } from "../../client/scripts/models/translation.ts";
import { scripts } from "./code.ts";

const folder = join(scripts, "translations");

const textsIn = (file: string) =>
  (JSON.parse(readFileSync(join(folder, file), "utf8")) as Dictionary).translations;

/** The English dictionary, which has every key. */
export const english = textsIn("eng.json");

const keys = readdirSync(folder).map(
  (file) => [basename(file, ".json"), new Set(textsIn(file).map((text) => text.variable))] as const,
);

/** The languages into which nobody has translated a text yet. */
export const languagesWithout = (key: string): readonly string[] =>
  keys.filter(([, known]) => !known.has(key)).map(([locale]) => locale);
