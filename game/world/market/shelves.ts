/*
 * Sorts item types onto the market's shelves. The groups are flattened once into a single ordered
 * list, and a lookup takes the first shelf whose test accepts the item. Order therefore matters as
 * much as the tests do.
 */
import { categories, type ItemType } from "../item-types";

type Row = readonly [key: string, name: string, holds: (item: ItemType) => boolean];

/**
 * Compares category objects by identity, so an item must carry the very object from the categories
 * table; an equal copy would not match.
 */
const isOf =
  (...all: readonly (keyof typeof categories)[]) =>
  ({ category }: ItemType) =>
    all.some((name) => categories[name] === category);

const isKind = (type: string) => (item: ItemType) => item.type === type;

const shoots = ({ effects }: ItemType) => (effects.fire_speed ?? 0) > 0;

const isDrink = isOf("hotDrinks", "energyDrinks");

/**
 * Fashion is left out here so that a fashionable hat falls through to the clothes shelf instead of
 * the headgear.
 */
const protects = (type: string) => (item: ItemType) => item.type === type && !isOf("fashion")(item);

/** Where things lie on the market, by the titles of its groups; the first shelf that fits has them. */
const groups: Readonly<Record<string, readonly Row[]>> = {
  "Food and drinks": [
    ["food", "Food", (item) => isKind("food")(item) && !isDrink(item)],
    ["drinks", "Drinks", isDrink],
  ],
  Weapons: [
    ["weapon", "Firearms", (item) => isKind("first_weapon_items")(item) && shoots(item)],
    ["closeRangeWeapon", "Close combat", isKind("first_weapon_items")],
    ["ammunition", "Ammunition", isOf("ammunition")],
    ["firstAid", "First aid", isOf("gadgets")],
  ],
  Protection: [
    ["armorHead", "Headgear", protects("head_items")],
    ["armorBody", "Vests", protects("torso_items")],
    ["armorLegs", "Trousers", protects("pants_items")],
    ["armorBoots", "Boots", protects("boots_items")],
  ],
  "Style and home": [
    ["clothes", "Fashion", isOf("fashion")],
    ["jewelry", "Jewellery", isOf("jewellery")],
    ["furniture", "Furniture", isOf("furniture")],
  ],
  Production: [["materials", "Materials", isKind("resource")]],
  "Everything else": [["oddments", "Oddments", () => true]],
};

export interface Shelf {
  readonly group: string;
  readonly key: string;
  readonly name: string;
}

/**
 * Keeps the written order: firearms are tested before close combat, which accepts every first
 * weapon, and oddments come last because they accept everything.
 */
const shelves = Object.entries(groups).flatMap(([group, rows]) =>
  rows.map(([key, name, holds]) => ({ group, key, name, holds })),
);

export const allShelves: readonly Shelf[] = shelves;

export const shelfOf = (item: ItemType): Shelf =>
  shelves.find(({ holds }) => holds(item)) ?? { group: "", key: "", name: "" };
