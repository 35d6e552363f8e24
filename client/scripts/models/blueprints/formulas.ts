/*
 * Turns the relations of a designer configuration into callable formulas once, in the constructor,
 * and then looks them up by name for each value, amount of production points or price. The item
 * types are kept beside them because each call passes them on as the last argument. A name without
 * a formula gives undefined through the optional call, so the caller picks the fallback.
 */
import { type Formula, formula } from "../../formulas/formula";
import type { DesignerConfig, Property } from "../../requests/replies/blueprints";
import type { Design, Quantities } from "./design";

/** Gives nothing for what can't be worked out. */
type Result = ReturnType<Formula>;

/** The formulas of the game server, read once for all choices that follow. */
export class DesignFormulas {
  readonly #formulas: ReadonlyMap<string, Formula>;
  readonly #itemTypes: unknown;

  constructor(
    { relations, itemTypes, ...config }: DesignerConfig,
    failed?: (reason: unknown) => void,
  ) {
    const { itemLevelMultipliers, foodCategoriesCoefficients } = config;
    // Each formula is read with these two tables.
    const shared = { itemLevelMultipliers, foodCategoriesCoefficients };
    this.#itemTypes = itemTypes;
    this.#formulas = new Map(
      Object.entries(relations).map(([name, text]) => [name, formula(text, shared, failed)]),
    );
  }

  value({ fn, fn_args }: Property, chosen: Quantities = {}): Result {
    return this.#formulas.get(fn)?.(fn_args, chosen, this.#itemTypes);
  }

  productionPoints(chosen: Design["properties"]): Result {
    return this.#formulas.get("productionPointsRelation")?.(chosen, this.#itemTypes);
  }

  price(chosen: Design["properties"]): Result {
    return this.#formulas.get("priceRelation")?.(chosen, this.#itemTypes);
  }
}
