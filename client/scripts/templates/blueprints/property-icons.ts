import type { IconName } from "../parts/icon";

/** By the names of the game server; any other property has none. */
export const propertyIcons: Readonly<Record<string, IconName | undefined>> = {
  critical: "aim",
  antidodge: "aim",
  max_damage: "sword",
  energy_bonus: "energy",
  energy_rest_speed_bonus: "energy",
  hp_bonus: "health",
  dmg_absorb: "shield",
  anticritical: "shield",
  dodge: "dodge",
  prestige: "prestige",
};
