import { type ItemType, itemTypes } from "../item-types";
import { material } from "../materials";
import type { CompanyType } from "../trades";

/** How a product is made. */
export interface Recipe {
  readonly product: ItemType;
  /** How many of each thing one piece takes. */
  readonly needs: readonly (readonly [type: ItemType, count: number])[];
}

/** The materials of a piece are told by their names. */
export const recipe = (
  product: ItemType,
  needs: Readonly<Record<string, number>> = {},
): Recipe => ({
  product,
  needs: Object.entries(needs).map(([name, count]) => [material(name), count]),
});

/** What companies of each type know how to make; a new company starts with the first. */
export const recipes: Readonly<Record<CompanyType, readonly Recipe[]>> = {
  Bakery: [
    recipe(itemTypes.bread, { Flour: 3 }),
    recipe(itemTypes.croissant, { Flour: 2, Eggs: 1, Honey: 1 }),
  ],
  "Building firm": [
    recipe(itemTypes.bookshelf, { Pine: 12 }),
    recipe(itemTypes.armchair, { Pine: 6, Wool: 8 }),
    recipe(itemTypes.piano, { Oak: 30, Steel: 10 }),
  ],
  "Clothing factory": [
    recipe(itemTypes.trousers, { Wool: 8 }),
    recipe(itemTypes.boots, { Wool: 4, Iron: 2 }),
    recipe(itemTypes.vest, { Wool: 12, Silk: 2 }),
  ],
  Fishery: [recipe(itemTypes.fish)],
  "Haulage company": [recipe(itemTypes.apple), recipe(itemTypes.coffee)],
  Pharmacy: [recipe(itemTypes.vitamins, { Honey: 1 }), recipe(itemTypes.firstAid, { Wool: 2 })],
  "Power plant": [recipe(itemTypes.energyDrink, { Acid: 1 })],
  Shipyard: [recipe(itemTypes.knife, { Steel: 2 }), recipe(itemTypes.helmet, { Steel: 6 })],
};
