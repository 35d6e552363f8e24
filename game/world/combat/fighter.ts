import type { Said } from "../../words/said";
import { isInPocket } from "../belongings";
import { type ItemType, itemTypes } from "../item-types";
import type { Player } from "../player";
import { beginner } from "./skills";

export interface Weapon {
  /** None for bare fists. */
  readonly type: ItemType | undefined;
  readonly min: number;
  readonly max: number;
  /** In metres; what reaches further than an arm needs bullets. */
  readonly reach: number;
}

/** How good somebody is in a fight, in percent. */
interface Defence {
  readonly critical: number;
  readonly anticritical: number;
  readonly dodge: number;
  readonly antidodge: number;
  readonly dmg_absorb: number;
}

/** Whoever takes part in a fight: a player, a clone or a bandit. */
export interface Fighter extends Defence {
  readonly name: Said;
  readonly health: number;
  readonly weapons: readonly Weapon[];
  /** Bullets, grenades and first-aid kits at hand. */
  readonly supplies: ReadonlyMap<ItemType, number>;
  /** By how many percent wounds and weariness weaken each hit. */
  readonly weakened: number;
  /** Whom to go for, where that is not whoever comes first. */
  readonly aim?: "weakest" | "strongest";
  /** From where on first aid is due, in percent of the health; half of it for most. */
  readonly healsBelow?: number;
}

export const armsLength = 1;

export const needsBullets = ({ reach }: Weapon) => reach > armsLength;

/** Adds what the hand that holds it can do; fists do the same with nothing. */
function weaponOf(type: ItemType | undefined, strength: number): Weapon {
  const { min_damage: min = 0, max_damage: max = 0, max_range: reach = 0 } = type?.effects ?? {};
  return {
    type,
    min: beginner + strength + min,
    max: 3 * beginner + strength + max,
    reach: Math.max(armsLength, reach),
  };
}

/** Fists are always at hand. */
export const armedWith = (types: readonly ItemType[], strength: number): readonly Weapon[] =>
  [...types, undefined]
    .map((type) => weaponOf(type, strength))
    .toSorted((one, other) => other.max - one.max);

const tired = { below: 25, weakens: 20 };

/** From a quarter of the energy down every hit is weaker, as it is with wounds. */
function weaknessOf({ energy, injuries }: Player): number {
  const isTired = energy.level < (energy.max * tired.below) / 100;
  return injuries.effect + (isTired ? tired.weakens : 0);
}

/** What is in the pockets; bullets are found in the backpack, too. */
function suppliesOf({ belongings }: Player): ReadonlyMap<ItemType, number> {
  const inPockets = belongings.worn.filter(isInPocket);
  return new Map([
    ...inPockets.map(({ type, quantity }) => [type, quantity] as const),
    [itemTypes.bullets, belongings.count(itemTypes.bullets)],
  ]);
}

/** A player as they are now: with what they wear and have learnt, and as fresh as they feel. */
export function fighterOf(player: Player): Fighter {
  const { athlete, belongings, combatSkills, health, name } = player;
  const inHand = belongings.worn
    .filter(({ type }) => type.effects.max_damage)
    .map(({ type }) => type);
  const skilled = (value: keyof Defence) =>
    beginner + belongings.effect(value) + combatSkills.bonus(value);
  return {
    name,
    health: health.level,
    weapons: armedWith(inHand, combatSkills.bonus("damage") + athlete.bonus("damage")),
    supplies: suppliesOf(player),
    weakened: weaknessOf(player),
    critical: skilled("critical"),
    anticritical: skilled("anticritical"),
    dodge: skilled("dodge") + athlete.bonus("dodge"),
    antidodge: skilled("antidodge"),
    dmg_absorb: skilled("dmg_absorb"),
  };
}

/** How the player fights, by the names of the game server. */
export function fightValues(player: Player) {
  const { weapons, critical, anticritical, dodge, antidodge, dmg_absorb } = fighterOf(player);
  const { min = 0, max = 0 } = weapons[0] ?? {};
  return {
    min_damage: min,
    max_damage: max,
    critical,
    anticritical,
    dodge,
    antidodge,
    dmg_absorb,
  };
}
