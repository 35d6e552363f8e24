/*
 * Gives a usual price for any item type. Finished goods are listed by hand, materials bring their
 * own price, and the rest is reckoned from production time: 3 hours make 60. Types are looked up
 * by identity, so callers must pass the shared objects.
 */
import { type ItemType, itemTypes } from "../item-types";
import { materials } from "../materials";

/** What a piece of each thing that is traded usually costs, in dAdizuro. */
export const usualPrices = new Map<ItemType, number>([
  [itemTypes.bread, 13.5],
  [itemTypes.croissant, 20.8],
  [itemTypes.apple, 4.8],
  [itemTypes.steak, 38.5],
  [itemTypes.fish, 9.4],
  [itemTypes.coffee, 19],
  [itemTypes.energyDrink, 130],
  [itemTypes.helmet, 330],
  [itemTypes.mask, 410],
  [itemTypes.vest, 540],
  [itemTypes.trousers, 185],
  [itemTypes.boots, 195],
  [itemTypes.baton, 45],
  [itemTypes.knife, 165],
  [itemTypes.pistol, 860],
  [itemTypes.rifle, 2_450],
  [itemTypes.bullets, 1.8],
  [itemTypes.grenade, 74],
  [itemTypes.firstAid, 82],
  [itemTypes.vitamins, 160],
  [itemTypes.ring, 780],
  [itemTypes.necklace, 1_150],
  [itemTypes.earrings, 990],
  [itemTypes.watch, 640],
  [itemTypes.shirt, 60],
  [itemTypes.hat, 420],
  [itemTypes.dress, 880],
  [itemTypes.armchair, 240],
  [itemTypes.sofa, 520],
  [itemTypes.bookshelf, 350],
  [itemTypes.piano, 6_400],
]);

// Without this, materials would fall back to their hours: iron would cost 0.4 instead of 1.2.
for (const material of materials) usualPrices.set(material, material.price);

/** Of all else, too, such as what players have designed. */
export const usualPrice = (type: ItemType) => usualPrices.get(type) ?? 20 * type.produce_hours;
