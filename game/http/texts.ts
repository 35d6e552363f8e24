import { readFileSync } from "node:fs";
import type { Translation } from "../../client/scripts/models/translation";

/** What the game knows of a language beyond the texts that ship with the client. */
export function textsIn(locale: string): readonly Translation[] {
  try {
    return JSON.parse(readFileSync(`game/texts/${locale}.json`, "utf8"));
  } catch {
    return [];
  }
}
