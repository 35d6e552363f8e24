import type { App } from "../../app";
import type { GangFight, Traumas } from "../../requests/replies/military";

type Result = Pick<GangFight["result"], "rank" | "traumas">;

/** For whoever has got hurt in a fight. */
export function tellInjuries({ screens }: App, traumas: Traumas): void {
  if (traumas.length === 0) return;
  const count = (kind: string) => traumas.filter(({ name }) => name === kind).length;
  screens.modal("common/injury-popup", {
    injured: { light: count("light"), medium: count("medium"), height: count("height") },
    traumasEffect: traumas.reduce((sum, { result }) => sum + result, 0),
  });
}

/**
 * What else a fight has brought the player; each popup follows when the one before is left by "Back". Some are left
 * twice, and one that can't open lets the next one follow, too: so each is told once.
 */
export function afterFight(
  app: App,
  { rank, traumas }: Result,
  fightType: "pve" | "pvp",
): () => void {
  const { screens } = app;
  const onBack = () => popups.shift()?.();
  const popups = [() => tellInjuries(app, traumas)];
  if (rank)
    popups.unshift(
      () => screens.modal("military-base/new-rank-popup", { rank, fightType, onBack }),
      () => screens.modal("military-base/combat-skills-popup", { onBack }),
    );
  return onBack;
}
