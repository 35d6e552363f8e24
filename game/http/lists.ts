import { dictionary } from "../words/dictionary";
import { features } from "../world/features";
import { categories } from "../world/item-types";
import { allShelves } from "../world/market/shelves";

/** Replies name them, and the client looks them up; its package can't know what this city trades in. */
const kindsOfGoods = new Set([
  ...["Money and shares", "Currency", "Shares", "Stock exchange"],
  ...allShelves.flatMap(({ group, name }) => [group, name]),
  ...Object.values(categories).map(({ name }) => name),
]);

/** The language whose latest texts lie at a path. */
export const languageAt = (path: string): string | undefined =>
  /^\/translations\/get\/(\w+)\.json$/.exec(path)?.[1];

/** All other texts of the package are the latest. Small numbers are the game server's own. */
function textsIn(language: string): readonly object[] {
  const texts = dictionary(language);
  return [...kindsOfGoods].flatMap((variable, index) => {
    const translation = texts.get(variable);
    return translation && translation !== variable
      ? [{ id: index + 1, variable, translation }]
      : [];
  });
}

/** What every client reads at its start, before anyone has signed in. */
export function listAt(path: string): readonly object[] | undefined {
  if (path === "/levels/level_access/get.json") return features;
  const language = languageAt(path);
  if (language) return textsIn(language);
  // The screens of the package are the latest.
  return /^\/mobile\/[\d.]+\/list\.js$/.test(path) ? [] : undefined;
}
