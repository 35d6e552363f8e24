import { said } from "../../words/said";
import { Corporation } from "../corporation";
import { demandLevel } from "../features";
import type { Player } from "../player";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import type { World } from "../world";

export const openingPrice: Price = { currency: "zg", amount: 100 };

/** The file of the logo that a corporation has until it gets its own. */
export const firstLogo = "first.png";

export function demandFreeName(name: string, { corporations }: World): void {
  if (!name || name.length > 40) throw new Refusal("Choose a name of up to 40 letters");
  if (corporations.some((one) => one.name.toLowerCase() === name.toLowerCase()))
    throw new Refusal(said("CORPORATION_NAME_ALREADY_EXISTS"));
}

/** All shares are the founder's. */
export function foundCorporation(founder: Player, name: string, logo: string): Corporation {
  const { world, city } = founder;
  demandLevel(founder.level, "UserCreateCorporation");
  demandFreeName(name, world);
  founder.pay(openingPrice);
  const id = world.corporations.length + 1;
  const corporation = new Corporation(world, { id, name, logo, city, founder });
  world.corporations.push(corporation);
  return corporation;
}
