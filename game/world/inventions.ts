/*
 * Turns a player's design into a new product and a blueprint for it, and remembers both. An order
 * passes through invent, which checks it, computes its values with the client's own formulas, uses
 * a logotype and hands the finished facts to add; sell then takes the money and gives the
 * blueprint. The stored record later serves further copies, lookups of item types and the recipes
 * of companies. Ids are derived from the length of the list, so inventions must never be removed
 * from it.
 */
import { floor } from "../../client/scripts/formats/numbers";
import { replace } from "../../client/scripts/formats/strings";
import { quantities } from "../../client/scripts/models/blueprints/choices";
import type { Design } from "../../client/scripts/models/blueprints/design";
import { DesignFormulas } from "../../client/scripts/models/blueprints/formulas";
import { problemOf } from "../../client/scripts/models/blueprints/problem";
import { type ComputedValues, computeValues } from "../../client/scripts/models/blueprints/values";
import type { DesignerConfig } from "../../client/scripts/requests/replies/blueprints";
import { said } from "../words/said";
import { type Recipe, recipe } from "./company/recipes";
import { foodCategoriesCoefficients, itemLevelMultipliers, relations } from "./design-formulas";
import { type Effect, effectNames, type ItemType, itemTypes } from "./item-types";
import type { Logotype } from "./logotypes";
import { materialCategories, materials } from "./materials";
import type { Player } from "./player";
import { type Designable, designables } from "./product-classes";
import { Refusal } from "./refusal";

/** What players design by. */
export const designerConfig = {
  types: Object.fromEntries(Object.keys(designables).map((type) => [type, type])),
  config: designables,
  itemTypes: Object.fromEntries(
    materials.map(({ category, effects: _, ...type }) => [
      type.id,
      { ...type, category_id: category.id },
    ]),
  ),
  itemCategories: Object.fromEntries(
    Object.values(materialCategories).map(({ id, name }) => [id, name]),
  ),
  relations,
  itemLevelMultipliers,
  foodCategoriesCoefficients,
} satisfies DesignerConfig;

/**
 * Serves both to put names into the messages about a faulty design and to look up which materials
 * exist.
 */
const names = {
  materials: designerConfig.itemTypes,
  itemCategories: designerConfig.itemCategories,
};

/**
 * Shared by all orders, since it depends on nothing but the configuration.
 */
const formulas = new DesignFormulas(designerConfig);

interface Facts {
  readonly inventor: Player;
  readonly name: string;
  /** Of each blueprint, in dAdizuro. */
  readonly price: number;
  /**
   * Kept as the same object in the invention and in its blueprint, because recipeFor compares by
   * identity; a copy would not be found.
   */
  readonly product: ItemType;
  /** How many of each material one product takes, by their names. */
  readonly resources: Readonly<Record<string, number>>;
}

/** A product of a player's own, and the blueprint by which companies make it. */
interface Invention extends Facts {
  readonly id: number;
  readonly blueprint: ItemType;
}

/**
 * What the client sends: the design itself, plus the texts and the logotype for the product.
 */
interface Order extends Design {
  readonly title: string;
  readonly description: string;
  readonly logo_id: number;
  readonly logo_code: string;
}

/** Far from the types that the city has always had; each invention brings two. */
const firstTypeId = 10_001;

/** All that players have invented. */
export class Inventions {
  /** The latest come first. */
  all: readonly Invention[] = [];

  of(player: Player): readonly Invention[] {
    return this.all.filter(({ inventor }) => inventor === player);
  }

  /** A type of items that there is since somebody has invented it. */
  itemType(id: number): ItemType | undefined {
    // Products and blueprints are searched alike, as both are item types of their own.
    return this.all
      .flatMap(({ product, blueprint }) => [product, blueprint])
      .find((type) => type.id === id);
  }

  /** How a company makes what a blueprint shows. */
  recipeFor(product: ItemType): Recipe {
    // For a product that nobody has invented, recipe receives undefined as its second argument.
    return recipe(product, this.all.find((one) => one.product === product)?.resources);
  }

  /**
   * Only records the invention: it checks nothing and charges nobody, so callers with an order
   * from a player have to do that themselves.
   */
  add(facts: Facts): Invention {
    const { name, product } = facts;
    const id = this.all.length + 1;
    const blueprint: ItemType = {
      ...itemTypes.blueprint,
      id: this.#nextTypeId + 1,
      name: `Recipe for ${name}`,
      description: "A company can make it",
      produce_hours: product.produce_hours,
      product,
    };
    const invention = { ...facts, id, blueprint };
    // Prepending comes last, since both ids above are computed from the length before it.
    this.all = [invention, ...this.all];
    return invention;
  }

  /**
   * The first invention gets 10001 for its product and 10002 for its blueprint, the second 10003
   * and 10004. The caller takes the product's id from here before calling add, and add takes the
   * next number for the blueprint; both must see the same length.
   */
  get #nextTypeId(): number {
    return firstTypeId + 2 * this.all.length;
  }

  /** Sells a player the first blueprint of a new product. */
  invent(inventor: Player, order: Order): void {
    const productClass = designables[order.type]?.[Number(order.class)];
    if (!productClass) throw new Refusal();
    // Comes before the steps that calculate with the materials, so that these meet known ids and
    // offered quantities.
    if (!isPossible(order)) throw new Refusal();
    const problem = problemOf(order, productClass, names);
    if (problem) throw new Refusal(replace(problem.names, problem.text));
    if (!isReadable(order.title))
      throw new Refusal(said("Item title must contain only latin characters, space and dot"));
    if (!isReadable(order.description))
      throw new Refusal(said("Item description must contain only latin characters, space and dot"));

    const values = computeValues(order, productClass, formulas);
    const price = { currency: "zd", amount: values.price } as const;
    // Checked before the logotype is used, so that a player who lacks the money is turned away
    // without using one.
    if (!inventor.purse.has(price)) throw new Refusal(said("NOT_ENOUGHT_MONEY"));
    const logotype = inventor.world.logotypes.use(order.logo_id, order.logo_code, inventor);
    const product = productOf(order, productClass, values, logotype);
    const invention = this.add({
      inventor,
      name: product.name,
      price: values.price,
      product: { ...product, id: this.#nextTypeId },
      resources: resourcesOf(order),
    });
    sell(invention);
  }

  /** Sells another blueprint of a product to its inventor. */
  duplicate(id: number, inventor: Player): void {
    // Looks among the player's own inventions, so the id of somebody else's is refused as if it
    // did not exist. The price stays the one computed when the product was invented.
    const invention = this.of(inventor).find((one) => one.id === id);
    if (!invention) throw new Refusal(said("ITEMS_HAVE_NOT_SUCH_ITEM"));
    sell(invention);
  }
}

function sell({ inventor, price, blueprint }: Invention): void {
  inventor.pay({ currency: "zd", amount: price });
  inventor.belongings.add(blueprint);
}

/** The client offers no other quantities. */
const isPossible = ({ properties }: Design) =>
  Object.values(properties)
    .flatMap((chosen) => Object.entries(chosen))
    .every(([id, count]) => id in names.materials && quantities.includes(count));

/**
 * Accepts letters, digits, underscores, dots and white space. The plus sign rules out an empty
 * text, the trim one made of white space alone.
 */
const isReadable = (text: string) => /^[\w.\s]+$/.test(text) && text.trim() !== "";

function productOf(
  { title, description }: Order,
  { product, item_type_attributes: attributes }: Designable,
  { properties, base_parameters: parameters, productionPoints }: ComputedValues,
  { image }: Logotype,
): Omit<ItemType, "id"> {
  const effects: Partial<Record<Effect, number>> = {};
  // Effects of zero are left out, so the product lists just those that it has.
  for (const name of effectNames) if (properties[name]) effects[name] = properties[name];
  const { max_damage: damage, energy_rest_speed_bonus: recovery } = effects;
  // The client sends one figure for damage; the lower bound is half of it, rounded down by the
  // client's floor.
  if (damage) effects.min_damage = floor(damage / 2);
  if (parameters.max_range) {
    effects.max_range = parameters.max_range;
    // A range of 7 gives a minimum of 3; a range of 1 would give 0 and is raised to 1.
    effects.min_range = Math.max(1, Math.floor(parameters.max_range / 2));
  }
  // The duration is not computed from the materials but read from the second attribute of the
  // product class.
  if (recovery) effects.energy_rest_speed_expire = Number(attributes[1]?.value);
  // The fields of the class come first, so that the player's texts, the image and the computed
  // values override them. With 40 production points, produce_hours is 8.
  return {
    ...product,
    name: title.trim(),
    description: description.trim(),
    image,
    can_use: false,
    special: 0,
    produce_hours: productionPoints / 5,
    effects,
    ...(parameters.strength_val && { strength: parameters.strength_val }),
  };
}

function resourcesOf({ properties }: Design): Invention["resources"] {
  const resources: Record<string, number> = {};
  for (const chosen of Object.values(properties))
    for (const [id, quantity] of Object.entries(chosen)) {
      const { name = "" } = names.materials[id] ?? {};
      // One material may serve several properties, so quantities add up: 5 for one and 3 for
      // another make 8. Quantities of 0 leave no entry.
      if (quantity > 0) resources[name] = (resources[name] ?? 0) + quantity;
    }
  return resources;
}
