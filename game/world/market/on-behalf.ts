import type { Company } from "../company";
import { Corporation } from "../corporation";
import type { Player } from "../player";
import { Refusal } from "../refusal";

/** The corporation for which a player trades; nobody but its managers may. */
export function corporationOf(player: Player, id: number): Corporation {
  const corporation = player.world.corporation(id);
  if (!corporation.managers.includes(player)) throw new Refusal("You don't run this corporation");
  return corporation;
}

/** The company for which a player trades: one of their own, or of a corporation that they run. */
export function companyOf(player: Player, id: number): Company {
  const company = player.world.company(id);
  const { owner } = company;
  const runners = owner instanceof Corporation ? owner.managers : [owner];
  if (!runners.includes(player)) throw new Refusal("You don't run this company");
  return company;
}
