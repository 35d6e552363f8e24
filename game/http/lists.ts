import { features } from "../world/features";

/** What every client reads at its start, before anyone has signed in. */
export function listAt(path: string): readonly object[] | undefined {
  if (path === "/levels/level_access/get.json") return features;
  // The texts and the screens of the package are the latest.
  const isOfPackage = /^\/(translations\/get\/\w+\.json|mobile\/[\d.]+\/list\.js)$/.test(path);
  return isOfPackage ? [] : undefined;
}
