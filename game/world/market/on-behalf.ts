import { Company } from "../company";
import { Corporation } from "../corporation";
import { Player } from "../player";
import { Refusal } from "../refusal";
import type { Trader } from "../trader";

/** Who trades for whom: players for themselves, owners for companies, managers for corporations. */
export function runnersOf(trader: Trader | undefined): readonly Player[] {
  if (trader instanceof Company) return runnersOf(trader.owner);
  if (trader instanceof Corporation) return trader.managers;
  return trader instanceof Player ? [trader] : [];
}

/** The corporation for which a player trades; nobody but its managers may. */
export function corporationOf(player: Player, id: number): Corporation {
  const corporation = player.world.corporation(id);
  if (!runnersOf(corporation).includes(player)) throw new Refusal("You don't run this corporation");
  return corporation;
}

const runs = (player: Player, { owner }: Company) =>
  owner instanceof Corporation ? owner.managers.includes(player) : owner === player;

/** All companies that a player runs: their own, and those of corporations that they manage. */
export const companiesOf = (player: Player) =>
  player.world.companies.filter((company) => runs(player, company));

/** The company for which a player trades, one of those that they run. */
export function companyOf(player: Player, id: number): Company {
  const company = player.world.company(id);
  if (!runs(player, company)) throw new Refusal("You don't run this company");
  return company;
}
