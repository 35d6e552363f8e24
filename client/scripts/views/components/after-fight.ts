import type { App } from "../../app";
import type { GangFight } from "../../requests/replies/military";

type Result = Pick<GangFight["result"], "rank" | "traumas">;

/** What else a fight has brought the player; each popup follows when the one before is left by "Back". */
export function afterFight(
  { screens }: App,
  { rank, traumas }: Result,
  fightType: "pve" | "pvp",
): () => void {
  const tellInjuries = () => {
    if (traumas.length === 0) return;
    const count = (kind: string) => traumas.filter(({ name }) => name === kind).length;
    screens.modal("common/injury-popup", {
      injured: { light: count("light"), medium: count("medium"), height: count("height") },
      traumasEffect: traumas.reduce((sum, { result }) => sum + result, 0),
    });
  };
  if (!rank) return tellInjuries;
  const offerSkills = () =>
    screens.offer("military-base/combat-skills-popup", { onBack: tellInjuries });
  return () =>
    screens.modal("military-base/new-rank-popup", { rank, fightType, onBack: offerSkills });
}
