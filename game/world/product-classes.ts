/*
 * Builds the table of what players can design, grouped by type, in the shape that the blueprint
 * replies use. Each entry is written as short rules; designable turns them into a product class
 * and sends each of its effects through property, which replaces the names of materials by
 * category ids. Rules that several entries share stand apart as constants or small functions, and
 * entries spread them to change single fields. All of it is built once, when the module loads.
 */
import type {
  Limits,
  ProductClass,
  Property,
} from "../../client/scripts/requests/replies/blueprints";
import { categories, type Effect, type ItemType } from "./item-types";
import { materialCategories } from "./materials";

/** What players can design, and what kind of thing becomes of it. */
export interface Designable extends ProductClass {
  readonly product: Pick<ItemType, "type" | "category">;
}

/**
 * Taken from the table itself, so that a kind which materialCategories lacks fails to compile
 * instead of failing on its missing id.
 */
type MaterialKind = keyof typeof materialCategories;

interface PropertyRules {
  readonly title: string;
  /** As much as it can nearly reach, and how much material brings it halfway. */
  readonly most: number;
  /**
   * Left out or 0, it turns the property from "helps" into "nourishes", and 0 is sent as the half.
   */
  readonly half?: number;
  readonly kinds: readonly MaterialKind[];
  /**
   * Nothing ties these keys to kinds, so an entry that changes the one has to keep the other in
   * step.
   */
  readonly limits?: Readonly<Partial<Record<MaterialKind, Limits>>>;
  readonly total?: Limits;
}

/**
 * Object.entries widens the keys to plain strings, hence the cast back. For damage(40) the result
 * has "helps", a most of 40 and a half of 60; its limit [5, 0] moves from the key metal to the id
 * of that category, and the total is [0, 0].
 */
const property = (rules: PropertyRules): Property => ({
  title: rules.title,
  fn: rules.half ? "helps" : "nourishes",
  fn_args: { most: rules.most, half: rules.half ?? 0 },
  resources_category_id: rules.kinds.map((kind) => materialCategories[kind].id),
  quantity_by_category_id: Object.fromEntries(
    Object.entries(rules.limits ?? {}).map(([kind, limits]) => [
      materialCategories[kind as MaterialKind].id,
      limits,
    ]),
  ),
  quantity_total: rules.total ?? [0, 0],
});

interface Rules {
  readonly title: string;
  readonly product: Designable["product"];
  /** Uses that it bears. */
  readonly strength?: number;
  readonly range?: number;
  /** For so many seconds it works. */
  readonly lasts?: number;
  readonly properties: Readonly<Partial<Record<Effect, PropertyRules>>>;
}

/**
 * A missing strength or range goes out as null, and a 0 would be kept. For lasts a 0 counts as
 * missing: the cake gets a duration with the string "3600", the tonic no attributes at all.
 */
const designable = ({ title, product, strength, range, lasts, properties }: Rules): Designable => ({
  title,
  product,
  base_parameters: { strength_val: strength ?? null, max_range: range ?? null },
  item_type_attributes: lasts
    ? { 1: { title: "RECEIPTS_DURATION", type: "duration", value: String(lasts) } }
    : {},
  properties: Object.fromEntries(
    Object.entries(properties).map(([name, rules]) => [name, property(rules)]),
  ),
});

const { weapons, clothes, jewellery, pastry, hotDrinks, furniture } = categories;
const hour = 60 * 60;

/**
 * Only the ceiling differs between arms: damage(40) and damage(180) share the half of 60, so the
 * same material brings each halfway to its own most.
 */
const damage = (most: number): PropertyRules => ({
  title: "Damage",
  most,
  half: 60,
  kinds: ["metal", "chemistry"],
  limits: { metal: [5, 0] },
});
const crit: PropertyRules = { title: "Crit", most: 20, half: 40, kinds: ["electronics", "gems"] };
/**
 * The ring adds a total to a copy of this and the seat swaps the kinds; the helmet and the jacket
 * share the object itself, so it must not be changed in place.
 */
const prestige: PropertyRules = { title: "Prestige", most: 60, half: 80, kinds: ["gems", "metal"] };
const health = (most: number): PropertyRules => ({
  title: "Health",
  most,
  half: 50,
  kinds: ["metal", "textile"],
  limits: { textile: [2, 100] },
});
/**
 * Has no half, so the properties spread from it nourish too, unless they add one. They also keep
 * the total of [2, 40].
 */
const energy: PropertyRules = {
  title: "ENERGY",
  most: 25,
  kinds: ["groceries"],
  total: [2, 40],
};

/** By type; the groups of logotypes have the same names, in small letters. */
export const designables: Readonly<Record<string, readonly Designable[]>> = {
  Arms: [
    designable({
      title: "Blade",
      product: { type: "first_weapon_items", category: weapons },
      strength: 50,
      properties: { max_damage: damage(40), critical: crit },
    }),
    designable({
      title: "Firearm",
      product: { type: "first_weapon_items", category: weapons },
      strength: 150,
      range: 3,
      properties: {
        max_damage: damage(180),
        critical: crit,
        antidodge: { title: "Anti dodge", most: 15, half: 30, kinds: ["electronics"] },
        prestige,
      },
    }),
  ],
  Equipment: [
    designable({
      title: "Helmet",
      product: { type: "head_items", category: clothes },
      strength: 80,
      properties: {
        hp_bonus: health(30),
        dmg_absorb: { title: "Absorbs damage", most: 12, half: 60, kinds: ["metal"] },
        prestige,
      },
    }),
    designable({
      title: "Jacket",
      product: { type: "torso_items", category: clothes },
      strength: 100,
      properties: {
        hp_bonus: health(45),
        dodge: { title: "Dodge", most: 10, half: 40, kinds: ["textile"] },
        prestige,
      },
    }),
    designable({
      title: "Ring",
      product: { type: "ring_items", category: jewellery },
      properties: { prestige: { ...prestige, total: [1, 20] }, critical: crit },
    }),
  ],
  Expendables: [
    designable({
      title: "Cake",
      product: { type: "food", category: pastry },
      lasts: hour,
      properties: {
        add_energy: energy,
        energy_rest_speed_bonus: { ...energy, title: "Faster recovery", most: 4 },
      },
    }),
    designable({
      title: "Tonic",
      product: { type: "food", category: hotDrinks },
      properties: { add_energy: energy, hp_bonus: { ...energy, title: "Health", most: 15 } },
    }),
  ],
  Furniture: [
    designable({
      title: "Seat",
      product: { type: "furniture", category: furniture },
      properties: {
        prestige: { ...prestige, kinds: ["wood", "textile", "gems"], limits: { wood: [4, 0] } },
      },
    }),
  ],
};
