import { severities } from "../injuries";
import type { Player } from "../player";
import { rankFor } from "../ranks";
import type { Aftermath } from "./aftermath";
import type { Fight } from "./fight";

/** Newcomers fight as well as they can in so many tries. */
const tries = 12;

/** How many fights a player still has to win who is learning to fight; 0 for everybody else. */
export function lessonsLeft({ quests }: Player): number {
  const lesson = quests.taken.find(({ quest }) => quest.cid === "tutorial_gangfight");
  const [wins] = lesson?.conditions ?? [];
  return wins ? wins.completeValue - wins.currentValue : 0;
}

export function luckiest(fight: () => Fight): Fight {
  const value = ({ winner, assailants }: Fight) =>
    (winner === "assailant" ? 1000 : 0) + (assailants[0]?.health ?? 0);
  const [best = fight()] = Array.from({ length: tries }, fight).toSorted(
    (one, other) => value(other) - value(one),
  );
  return best;
}

/** The last lesson brings the player a rank, whatever it takes. */
export function promote(player: Player, dealt: number): void {
  const { next } = rankFor(player.causedDamage);
  player.causedDamage = Math.max(player.causedDamage, next - dealt);
}

/** It leaves a wound, too, for the hospital to heal. */
export function wound(player: Player, aftermath: Aftermath): Aftermath {
  if (aftermath.injuries.length > 0) return aftermath;
  const { light } = severities;
  player.injuries.suffer(light);
  return { ...aftermath, health: aftermath.health - light.hurts, injuries: [light] };
}
