import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Dictionary } from "../../client/scripts/models/translation.ts";
import { scripts } from "./code.ts";

const dictionary: Dictionary = JSON.parse(
  readFileSync(join(scripts, "translations/eng.json"), "utf8"),
);

/** The English dictionary, which has every key. */
export const english = dictionary.translations;
