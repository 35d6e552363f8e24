/*
 * Founds corporations for players and settles which names they may have. The checks come before
 * the payment, and the payment before the corporation is added, so a refusal at any step leaves no
 * corporation behind.
 */
import { said } from "../../words/said";
import { Corporation } from "../corporation";
import { demandLevel } from "../features";
import { nameFrom } from "../names";
import type { Player } from "../player";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import type { World } from "../world";

export const openingPrice: Price = { currency: "zg", amount: 100 };

/** The file of the logo that a corporation has until it gets its own. */
export const firstLogo = "first.png";

/**
 * Compares what nameFrom makes of the input, without regard to case, with every corporation,
 * including one that is about to change its own name.
 */
export function freeName(typed: string, { corporations }: World): string {
  const name = nameFrom(typed);
  if (corporations.some((one) => one.name.toLowerCase() === name.toLowerCase()))
    throw new Refusal(said("CORPORATION_NAME_ALREADY_EXISTS"));
  return name;
}

/** All shares are the founder's. */
export function foundCorporation(founder: Player, typed: string, logo: string): void {
  const { world, city } = founder;
  demandLevel(founder.level, "UserCreateCorporation");
  const name = freeName(typed, world);
  founder.pay(openingPrice);
  // Unique as long as corporations are only ever added to the list.
  const id = world.corporations.length + 1;
  world.corporations.push(new Corporation(world, { id, name, logo, city, founder }));
}
