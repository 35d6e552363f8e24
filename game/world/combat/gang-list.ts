import { type ItemType, itemTypes } from "../item-types";

/** Bandits who hold a part of the city. */
export interface Gang {
  readonly id: number;
  readonly name: string;
  /** The picture of the gang and of whoever fights for it. */
  readonly picture: string;
  /** Of the players whom it is a match for. */
  readonly level: number;
  /** In marks, from 1 up. */
  readonly difficulty: number;
  readonly members: readonly string[];
  /** From the first grade up: the better ones come later. */
  readonly weapons: readonly ItemType[];
  /** What its members may leave behind. */
  readonly loot: readonly ItemType[];
}

const { baton, knife, pistol, rifle } = itemTypes;
const { bullets, firstAid, grenade, energyDrink, boots, vest, helmet, mask } = itemTypes;

export const gangs: readonly Gang[] = [
  {
    id: 1,
    name: "Yard Cats",
    picture: "cats",
    level: 2,
    difficulty: 1,
    members: ["Crowbar Pit", "Lanky Lou", "Nettle"],
    weapons: [baton, knife],
    loot: [energyDrink, baton, firstAid, boots],
  },
  {
    id: 2,
    name: "Dock Rats",
    picture: "rats",
    level: 6,
    difficulty: 2,
    members: ["Eel", "Rusty Hook", "Mother Tar"],
    weapons: [knife, pistol],
    loot: [bullets, knife, firstAid, mask],
  },
  {
    id: 3,
    name: "Night Shift",
    picture: "night",
    level: 12,
    difficulty: 3,
    members: ["Dynamo", "Silent Bea", "Fuse"],
    weapons: [pistol, rifle],
    loot: [bullets, grenade, pistol, helmet],
  },
  {
    id: 4,
    name: "Granite Hand",
    picture: "granite",
    level: 20,
    difficulty: 4,
    members: ["The Mason", "Flint", "Iron Ada"],
    weapons: [rifle],
    loot: [bullets, grenade, rifle, vest],
  },
];
