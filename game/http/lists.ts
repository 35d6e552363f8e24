import { features } from "../world/features";

/** Whose texts a client asks for, where it does. */
export const localeIn = (path: string): string | undefined =>
  /^\/translations\/get\/(\w+)\.json$/.exec(path)?.[1];

/** What every client reads at its start, before anyone has signed in. */
export function listAt(path: string): readonly object[] | undefined {
  if (path === "/levels/level_access/get.json")
    return features.map(({ id, action, level }) => ({ id, action, level }));
  // The texts and the screens of the package are the latest.
  return localeIn(path) || /^\/mobile\/[\d.]+\/list\.js$/.test(path) ? [] : undefined;
}
