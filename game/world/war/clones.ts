import { cloneCounts, energyPerClone } from "../../../client/scripts/models/clone-supplies";
import { said } from "../../words/said";
import { fighterOf } from "../combat/fighter";
import { demandLevel } from "../features";
import { severities } from "../injuries";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { Post } from "./posts";
import type { Tactics } from "./tactics";
import type { Takeover } from "./takeover";

/** Refuses who may not fight for districts, or is too tired even for one clone. */
export function demandStrength(player: Player, clones = 1): void {
  demandLevel(player.level, "UserAreasTakeovers");
  player.demandEnergy(clones * energyPerClone);
}

/** How likely somebody gets hurt who sends as many clones as possible. */
const risk = 0.3;
const mostClones = Math.max(...cloneCounts);

interface Order {
  readonly takeover: Takeover;
  readonly post: Post;
  readonly count: number;
  readonly tactics: Tactics;
}

/** The player's clones fight as the player does; whoever sends many may get hurt by it. */
export function sendClones(player: Player, { takeover, post, count, tactics }: Order) {
  if (!cloneCounts.includes(count)) throw new Refusal();
  demandStrength(player, count);
  const side = takeover.sideOf(player.city);
  if (!side) throw new Refusal("This is not your city's war");
  takeover.send({ side, post, count, tactics, owner: player, fighter: fighterOf(player) });
  player.energy.change(-count * energyPerClone);
  player.did({ fought: 1, energySpent: count * energyPerClone });
  if (player.world.luck() >= (risk * count) / mostClones) return [];
  player.injuries.suffer(severities.light);
  return [severities.light];
}

/** The mayor of the city that has called for the uprising sends its partisans. */
export function sendPartisans(mayor: Player, { takeover, post, count, tactics }: Order): void {
  const { uprising, assailant } = takeover;
  if (!uprising) throw new Refusal("There is no uprising here");
  if (assailant.government.roleOf(mayor) !== "MAYOR")
    throw new Refusal(said("CITYEVO_USER_NO_MAYOR"));
  if (!(count > 0)) throw new Refusal();
  if (count > uprising.alive - uprising.sent)
    throw new Refusal(said("There are not as many partisans"));
  const { fighter } = uprising;
  takeover.send({ side: "assailants", post, count, tactics, fighter, owner: undefined });
  uprising.sent += count;
}
