import type { App } from "../../app";
import type { GatedAction } from "../../models/level-access-config";
import type { LevelGate } from "../../templates/parts/level-gate";

/** What still keeps a player of this level from an action, for the shared `levelGate`. */
export function gateTo(
  { levelAccessConfig, shortInfo }: App,
  action: GatedAction,
  level: number,
): LevelGate | undefined {
  if (levelAccessConfig.isAvailable(level, action)) return undefined;
  const { xp = 0, nextLevelExperience = 1 } = shortInfo.view?.info?.user.UserLevel ?? {};
  return { level, done: xp / nextLevelExperience, from: levelAccessConfig.availableFrom(action) };
}
