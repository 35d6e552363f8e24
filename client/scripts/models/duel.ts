import type { Duel, DuelItem, Duellist } from "../requests/replies/duels";

export type Side = "win" | "loose";

/** A thing that was fought with; the fight may have been too much for it. */
export interface FoughtItem extends DuelItem {
  readonly isBroken: boolean;
}

type Found = FoughtItem | undefined;

/** What one of the two wore and carried, by places. */
interface Gear {
  /** Head, body, legs, boots. */
  readonly armor: readonly Found[];
  readonly weapons: readonly Found[];
  readonly gadgets: readonly Found[];
}

const armorTypes = ["armorHead", "armorBody", "armorLegs", "armorBoots"];

/** Only the player's own things can break or get lost. */
export function sidesOf({ userWin, result }: Duel) {
  const own = { ...result.clone, lost: [...result.itemsLost, ...result.brokenItems] };
  const other = { ...result.enemyClone, lost: [] as readonly DuelItem[] };
  return userWin ? { win: own, loose: other } : { win: other, loose: own };
}

/** What shows of somebody's armour where there is room for one piece of it. */
export const mainArmor = ({ armor }: Duellist): DuelItem | undefined =>
  armor.find(({ type }) => type === "armorBody") ?? armor[0];

/** Each thing that was lost or broken marks one of those shown. */
export function gearOf(fighter: Duellist & { readonly lost: readonly DuelItem[] }): Gear {
  const lost = fighter.lost.map(({ id }) => id);
  const marked = (item: DuelItem | undefined): Found => {
    const at = item ? lost.indexOf(item.id) : -1;
    if (at >= 0) lost.splice(at, 1);
    return item && { ...item, isBroken: at >= 0 };
  };
  const armor = armorTypes.map((type) => fighter.armor.findLast((item) => item.type === type));
  return {
    armor: armor.map(marked),
    weapons: fighter.weapons.slice(0, 2).map(marked),
    gadgets: fighter.gadgets.slice(0, 4).map(marked),
  };
}
