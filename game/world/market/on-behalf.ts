import { labelled, type Said, said } from "../../words/said";
import type { City } from "../city";
import { Company } from "../company";
import { Corporation } from "../corporation";
import { Player } from "../player";
import { Refusal } from "../refusal";
import type { Trader } from "../trader";

/** Who trades for whom: players for themselves, others for what they run. */
export function runnersOf(trader: Trader): readonly Player[] {
  if (trader instanceof Company) return trader.bosses;
  if (trader instanceof Corporation) return trader.managers;
  return trader instanceof Player ? [trader] : [];
}

/** Corporations and cities' companies have no list of their lots, and can't put them up again. */
export function seesOwnLots(trader: Trader): boolean {
  if (trader instanceof Company) return !trader.owner || !("government" in trader.owner);
  return !(trader instanceof Corporation);
}

/** Tells those who run a trader that it is meant: they have money of their own, too. */
export const addressed = (trader: Pick<Trader, "name">, what: Said): Said =>
  trader instanceof Player ? what : labelled(trader.name, what);

/** The corporation for which a player trades; nobody but its managers may. */
export function corporationOf(player: Player, id: number): Corporation {
  const corporation = player.world.corporation(id);
  if (!runnersOf(corporation).includes(player))
    throw new Refusal(said("CORPORATIONS_NOT_CORPORATION_MANAGER"));
  return corporation;
}

/** The city for which a player acts; nobody but its mayor may. */
export function cityOf(player: Player): City {
  const { city } = player;
  if (city.government.mayor !== player) throw new Refusal(said("CITYEVO_USER_NO_MAYOR"));
  return city;
}

const decides = (player: Player, { bosses }: Company) => bosses.includes(player);

/** Whether a player runs a company for others, who have found them for that. */
export const isAppointed = (player: Player, company: Company) =>
  company.manager === player && !decides(player, company);

const runs = (player: Player, company: Company) =>
  decides(player, company) || company.manager === player;

/** All companies that a player runs: their own, those of their corporations and their city, and others' for them. */
export const companiesOf = (player: Player) =>
  player.world.companies.filter((company) => runs(player, company));

/** The company for which a player trades, one of those that they run. */
export function companyOf(player: Player, id: number): Company {
  const company = player.world.company(id);
  if (!runs(player, company)) throw new Refusal(said("COMPANIES_ACCESS_DENIED"));
  return company;
}

/** Refuses who runs a company for others what only these decide about, such as their own money and goods. */
export function demandSay(player: Player, company: Company): void {
  if (!decides(player, company)) throw new Refusal("Only the owner decides about this");
}
