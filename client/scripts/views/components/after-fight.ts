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

/** What else a fight has brought the player; each popup follows when the one before is left by "Back". */
export function afterFight(
  app: App,
  { rank, traumas }: Result,
  fightType: "pve" | "pvp",
): () => void {
  const { screens } = app;
  const onBack = () => tellInjuries(app, traumas);
  if (!rank) return onBack;
  const offerSkills = () => screens.modal("military-base/combat-skills-popup", { onBack });
  return () =>
    screens.modal("military-base/new-rank-popup", { rank, fightType, onBack: offerSkills });
}
