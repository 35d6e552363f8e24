import type { App } from "../../app";
import type { GatedAction } from "../../models/level-access-config";
import type { LevelGate } from "../../templates/parts/level-gate";

/** What still keeps a player from an action, for the shared `levelGate`; a level of 0 is not known yet. */
export function gateTo(
  { levelAccessConfig, shortInfo }: App,
  action: GatedAction,
  level: number,
): LevelGate | undefined {
  if (level > 0 && levelAccessConfig.isAvailable(level, action)) return undefined;
  const { xp = 0, nextLevelExperience = 1 } = shortInfo.view?.info?.user.UserLevel ?? {};
  return { level, done: xp / nextLevelExperience, from: levelAccessConfig.availableFrom(action) };
}
