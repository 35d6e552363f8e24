/*
 * Lets a manager trade a permit from the corporation's stock for a new company that the
 * corporation owns.
 */
import { said } from "../../words/said";
import type { City } from "../city";
import { tiers } from "../company/founding";
import { open } from "../company/opening";
import type { Corporation } from "../corporation";
import { itemTypes } from "../item-types";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { CompanyType } from "../trades";

/** What a corporation may open with a permit. */
export const permittedTypes = tiers[0]?.types ?? [];

export function usePermit(
  player: Player,
  corporation: Corporation,
  type: CompanyType,
  city: City,
): void {
  const { managers, name, stock } = corporation;
  // Role, type and permit are all checked before the permit is taken, so these refusals cost
  // nothing.
  if (!managers.includes(player)) throw new Refusal(said("CORPORATIONS_NOT_CORPORATION_MANAGER"));
  if (!permittedTypes.includes(type)) throw new Refusal(said("Select company type"));
  const permit = stock.things.find((thing) => thing.type === itemTypes.permit);
  if (!permit) throw new Refusal(said("ITEMS_HAVE_NOT_SUCH_ITEM"));
  stock.remove(permit);
  const { world } = corporation;
  // The name is cut to 40 characters, so a long corporation name loses its end.
  open(world, { name: `${type}, ${name}`.slice(0, 40), type, city, owner: corporation });
}
