/*
 * Holds the design that a player is working on, together with its class, the materials on offer
 * and the values computed from it. A new type or class starts a plain design, while a parameter or
 * quantity replaces the design with a changed copy; both ways end in the same private step, which
 * stores the design and computes its values anew. That keeps the two in agreement, and costs and
 * problems are worked out from them on demand.
 */
import { log } from "../../platform/log";
import type { DesignerConfig, Material, ProductClass } from "../../requests/replies/blueprints";
import { type Design, plainDesign, withQuantity } from "./design";
import { DesignFormulas } from "./formulas";
import { type Problem, problemOf } from "./problem";
import { type ComputedValues, type Cost, canCompute, computeValues, savedWithout } from "./values";

const noClass: ProductClass = {
  title: "",
  base_parameters: {},
  item_type_attributes: {},
  properties: {},
};

const readFormulas = (config: DesignerConfig) =>
  new DesignFormulas(config, (reason) => log.warn("a formula has no result", reason));

/**
 * By category, and within a category by level; the second difference counts only where the first
 * is 0.
 */
const inOrder = (one: Material, other: Material) =>
  one.category_id - other.category_id || one.level - other.level;

/** A design in the making, and what comes of it with each choice. */
export class Workbench {
  userValues: Design = plainDesign("", "", noClass);
  computedValues: ComputedValues;
  productClass = noClass;
  /** What raises each property. */
  resources: Readonly<Record<string, readonly Material[]>> = {};

  #config: DesignerConfig;
  #materials: Readonly<Record<string, Material>>;
  #formulas: DesignFormulas;

  constructor(config: DesignerConfig, materials: Readonly<Record<string, Material>>) {
    this.#config = config;
    this.#materials = materials;
    this.#formulas = readFormulas(config);
    // Computing needs the formulas, so they have to be set before this. The empty class gives the
    // first values, which choosing a type then replaces.
    this.computedValues = this.#compute();
    this.chooseType(Object.keys(config.types)[0] ?? "");
  }

  /** The rules may change while somebody designs; the class stays as it was when it was chosen. */
  renew(config: DesignerConfig, materials: Readonly<Record<string, Material>>): void {
    this.#config = config;
    this.#materials = materials;
    this.#formulas = readFormulas(config);
    // The design is the same, but its values have to be computed again with the new formulas.
    this.#change(this.userValues);
  }

  chooseType(type: string): void {
    this.#start(type, "0");
  }

  chooseClass(place: string): void {
    this.#start(this.userValues.type, place);
  }

  chooseParameter(name: string, value: number): void {
    const { base_parameters: parameters } = this.userValues;
    this.#change({ ...this.userValues, base_parameters: { ...parameters, [name]: value } });
  }

  chooseQuantity(property: string, material: string, quantity: number): void {
    this.#change(withQuantity(this.userValues, property, material, quantity));
  }

  /** How much cheaper the design would be without a property, or without one of its materials. */
  costOf(property: string, material?: string): Cost {
    const { properties } = this.userValues;
    // Both ways build a copy, so asking for a cost leaves the design as it is.
    const without = material
      ? withQuantity(this.userValues, property, material, 0).properties
      : { ...properties, [property]: {} };
    return savedWithout(without, this.computedValues, this.#formulas);
  }

  /** Why the design can't be finished yet. */
  get problem(): Problem | undefined {
    // This has to come first: the computed values show 0 for a formula without a result, so a
    // missing price would otherwise look like a price of nothing.
    if (!canCompute(this.userValues, this.productClass, this.#formulas))
      return { text: "Something went wrong", names: {} };
    const { itemCategories } = this.#config;
    return problemOf(this.userValues, this.productClass, {
      itemCategories,
      materials: this.#materials,
    });
  }

  #start(type: string, place: string): void {
    // An unknown type or place falls back to the empty class, which has no properties and so no
    // resources.
    this.productClass = this.#config.config[type]?.[Number(place)] ?? noClass;
    // Sorting once is enough, as filtering keeps the order for each property.
    const all = Object.values(this.#materials).toSorted(inOrder);
    this.resources = Object.fromEntries(
      Object.entries(this.productClass.properties).map(([name, property]) => [
        name,
        all.filter(({ category_id }) => property.resources_category_id.includes(category_id)),
      ]),
    );
    this.#change(plainDesign(type, place, this.productClass));
  }

  #change(design: Design): void {
    // The design has to be stored first, because the computation reads it from the field.
    this.userValues = design;
    this.computedValues = this.#compute();
  }

  #compute(): ComputedValues {
    return computeValues(this.userValues, this.productClass, this.#formulas);
  }
}
