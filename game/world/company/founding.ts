/*
 * Decides who may found which type of company and at what price, takes the payment and has the
 * company opened. The tiers tie types to a level and a price; founding looks up the tier by type,
 * checks the level, charges the owner's purse and only then opens.
 */
import type { Currency } from "../../../client/scripts/requests/contract";
import { labelled, said } from "../../words/said";
import type { Company, Owner } from "../company";
import { demandLevel } from "../features";
import { addressed } from "../market/on-behalf";
import { nameFrom } from "../names";
import type { Player } from "../player";
import { currencyNames } from "../purse";
import { Refusal } from "../refusal";
import type { CompanyType } from "../trades";
import { open } from "./opening";

/** What it takes to found companies of some types. */
interface Tier {
  readonly id: 1 | 2 | 3 | 4;
  /** The player's level. */
  readonly level: number;
  /** Without a price in dAdizuro only gold will do. */
  readonly price: { readonly zd?: number; readonly zg: number };
  readonly types: readonly CompanyType[];
}

/**
 * The search by type takes the first tier that lists it, so a type belongs in one tier only.
 */
export const tiers: readonly Tier[] = [
  { id: 1, level: 6, price: { zd: 600, zg: 5 }, types: ["Bakery", "Fishery", "Haulage company"] },
  { id: 2, level: 8, price: { zd: 6_000, zg: 30 }, types: ["Clothing factory", "Pharmacy"] },
  { id: 3, level: 14, price: { zd: 45_000, zg: 180 }, types: ["Building firm", "Power plant"] },
  { id: 4, level: 20, price: { zg: 600 }, types: ["Shipyard"] },
];

export const tiersFor = ({ level }: Player) => tiers.filter((tier) => tier.level <= level);

export interface Plan {
  readonly name: string;
  readonly type: CompanyType;
  readonly currency: Currency;
}

/** Founds a company for a player, or for a corporation or a city that the player runs. */
export function foundCompany(player: Player, plan: Plan, owner: Owner = player): Company {
  const { type, currency } = plan;
  const name = nameFrom(plan.name);
  const { world, city, level } = player;
  const tier = tiers.find(({ types }) => types.includes(type));
  // This is undefined where a tier has no price in that currency: a Shipyard paid in zd is
  // refused, with the name of the zg currency in the message.
  const amount = tier?.price[currency];
  if (!tier || amount === undefined)
    throw new Refusal(labelled(said("Currency"), currencyNames.zg));
  // Levels count only for players who found for themselves; for a corporation or a city, neither
  // check is made.
  if (owner === player) {
    demandLevel(level, "UserCreateCompany");
    if (level < tier.level)
      throw new Refusal(said("Available from level {level}", { level: tier.level }));
  }
  const shortage = addressed(owner, said("COMPANIES_NOT_ENOUGH_MONEY"));
  // Payment comes before opening, so if it throws, no company has been added to the world.
  owner.purse.pay(world.bank, { currency, amount }, shortage);
  return open(world, { name, type, city, owner });
}
