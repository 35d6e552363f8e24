import type { App } from "../../app";
import type { GatedAction } from "../../models/level-access-config";
import type { LevelGate } from "../../templates/parts/level-gate";

/**
 * What still keeps a player from an action, for the shared `levelGate`; a level of 0 is not known yet. The
 * screen's reply may have been stored before the player's latest level, which the header knows.
 */
export function gateTo(
  { levelAccessConfig, shortInfo }: App,
  action: GatedAction,
  levelThen: number,
): LevelGate | undefined {
  const { currentLevel = 0, user } = shortInfo.view?.info ?? {};
  const level = levelThen && Math.max(levelThen, currentLevel);
  if (level > 0 && levelAccessConfig.isAvailable(level, action)) return undefined;
  const { xp = 0, nextLevelExperience = 1 } = user?.UserLevel ?? {};
  return { level, done: xp / nextLevelExperience, from: levelAccessConfig.availableFrom(action) };
}
