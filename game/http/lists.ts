import { features } from "../world/features";
import { textsIn } from "./texts";

/** What every client reads at its start, before anyone has signed in. */
export function listAt(path: string): readonly object[] | undefined {
  if (path === "/levels/level_access/get.json") return features;
  const [, locale] = /^\/translations\/get\/([a-z]{2,5})\.json$/.exec(path) ?? [];
  if (locale) return textsIn(locale);
  // The screens of the package are the latest.
  return /^\/mobile\/[\d.]+\/list\.js$/.test(path) ? [] : undefined;
}
