import type { Player } from "./player";

/** What can be learnt for fights, by the ids that the client has pictures for. Everybody is a beginner. */
export const combatSkills = [
  { id: 1, title: "Strength", description: "Makes every hit harder" },
  { id: 2, title: "Guard", description: "Protects from critical hits" },
  { id: 3, title: "Agility", description: "Lets hits go past" },
  { id: 4, title: "Precision", description: "Finds where it hurts most" },
  { id: 5, title: "Toughness", description: "Takes the force out of hits" },
  { id: 6, title: "Grip", description: "Lets nobody slip away" },
] as const;

export const beginner = 1;

/** How the player fights: what a beginner can do, and what training and all that is worn add. */
export function fightValues({ athlete, belongings }: Player) {
  const bonus = belongings.effect("bonus_damage") + athlete.bonus("damage");
  return {
    min_damage: beginner + belongings.effect("min_damage") + bonus,
    max_damage: 3 * beginner + belongings.effect("max_damage") + bonus,
    critical: beginner + belongings.effect("critical"),
    anticritical: beginner + belongings.effect("anticritical"),
    dodge: beginner + belongings.effect("dodge") + athlete.bonus("dodge"),
    antidodge: beginner + belongings.effect("antidodge"),
    dmg_absorb: beginner + belongings.effect("dmg_absorb"),
  };
}
