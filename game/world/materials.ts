/*
 * Defines the raw materials as item types with a level and a price of their own. Compact rows are
 * expanded once, when the module loads, into full items that share the category objects. Other
 * code can walk the whole list or fetch one material by name.
 */
import type { ItemType } from "./item-types";

/** What products are made of. */
interface Material extends ItemType {
  /** From 1, which is found everywhere, to 5. */
  readonly level: number;
  /** Of one piece, in dAdizuro. */
  readonly price: number;
}

const category = (id: number, name: string) => ({ id, name, weight: 9 });

export const materialCategories = {
  metal: category(101, "Metal"),
  wood: category(102, "Wood"),
  textile: category(103, "Textile"),
  chemistry: category(104, "Chemistry"),
  groceries: category(105, "Groceries"),
  electronics: category(106, "Electronics"),
  gems: category(107, "Gems"),
} as const;

type Row = readonly [
  name: string,
  picture: string,
  category: keyof typeof materialCategories,
  level: number,
  price: number,
  hours: number,
];

/**
 * The position in this list decides the id, so new rows belong at the end; a row put in between
 * would shift the ids of all that follow.
 */
const rows: readonly Row[] = [
  ["Iron", "iron", "metal", 1, 1.2, 0.02],
  ["Copper wire", "wire", "metal", 2, 2.5, 0.03],
  ["Steel", "steel", "metal", 3, 6.4, 0.05],
  ["Gold", "gold", "metal", 5, 48, 0.1],
  ["Pine", "pine", "wood", 1, 0.8, 0.02],
  ["Oak", "oak", "wood", 3, 4.1, 0.06],
  ["Wool", "wool", "textile", 1, 1.1, 0.03],
  ["Silk", "silk", "textile", 4, 14, 0.08],
  ["Gunpowder", "gunpowder", "chemistry", 2, 3.2, 0.02],
  ["Acid", "acid", "chemistry", 3, 7.5, 0.04],
  ["Flour", "flour", "groceries", 1, 0.4, 0.01],
  ["Eggs", "eggs", "groceries", 1, 0.6, 0.01],
  ["Honey", "honey", "groceries", 3, 3.8, 0.02],
  ["Spices", "spices", "groceries", 4, 9.9, 0.02],
  ["Battery", "battery", "electronics", 2, 5.2, 0.04],
  ["Microchip", "microchip", "electronics", 4, 22, 0.12],
  ["Crystal", "crystal", "gems", 3, 16, 0.08],
  ["Emerald", "emerald", "gems", 5, 95, 0.2],
];

/**
 * Ids run on from 301: iron at index 0 gets 301, emerald at index 17 gets 318.
 */
export const materials: readonly Material[] = rows.map(
  ([name, picture, kind, level, price, hours], index) => ({
    id: 301 + index,
    name,
    description: "",
    image: `/img/items/${picture}.png`,
    type: "resource",
    category: materialCategories[kind],
    can_use: false,
    special: 0,
    produce_hours: hours,
    effects: {},
    level,
    price,
  }),
);

/**
 * The name must match exactly, capitals included. An unknown one throws a plain error, not a
 * refusal.
 */
export function material(name: string): Material {
  const type = materials.find((one) => one.name === name);
  if (!type) throw new Error(`There is no ${name}`);
  return type;
}
