import { round } from "../../formats/numbers";
import type { ProductClass } from "../../requests/replies/blueprints";
import type { Design } from "./design";
import type { DesignFormulas } from "./formulas";

export interface Cost {
  readonly productionPoints: number;
  readonly price: number;
}

/** What comes of a design. */
export interface ComputedValues extends Cost {
  readonly properties: Readonly<Record<string, number>>;
  readonly base_parameters: Readonly<Record<string, number>>;
}

const costOf = (chosen: Design["properties"], formulas: DesignFormulas): Cost => ({
  productionPoints: Math.round(formulas.productionPoints(chosen) ?? 0),
  price: formulas.price(chosen) ?? 0,
});

/** What lasts longer or reaches farther than others of its class does less at a time. */
export function computeValues(
  { properties: chosen, base_parameters: parameters }: Design,
  { properties, base_parameters: base }: ProductClass,
  formulas: DesignFormulas,
): ComputedValues {
  const strength = base.strength_val && parameters.strength_val;
  const range = base.max_range && parameters.max_range;
  const share = strength ? Number(base.strength_val) / strength : 1;
  const values = Object.entries(properties).map(([name, property]) => {
    const value = (formulas.value(property, chosen[name]) ?? 0) * share;
    if (name === "prestige") return [name, Math.floor(value)];
    return [name, round(name === "max_damage" ? value / (range || 1) : value)];
  });
  return {
    properties: Object.fromEntries(values),
    base_parameters: {
      ...(strength && { strength_val: strength }),
      ...(range && { max_range: range }),
    },
    ...costOf(chosen, formulas),
  };
}

/** Whether all formulas that a class needs can be worked out with what is chosen. */
export const canCompute = (
  { properties: chosen }: Design,
  { properties }: ProductClass,
  formulas: DesignFormulas,
): boolean =>
  [
    ...Object.entries(properties).map(([name, one]) => formulas.value(one, chosen[name])),
    formulas.productionPoints(chosen),
    formulas.price(chosen),
  ].every((result) => result !== undefined);

/** By how much a design would be cheaper without some of its materials. */
export function savedWithout(
  without: Design["properties"],
  { productionPoints, price }: Cost,
  formulas: DesignFormulas,
): Cost {
  const rest = costOf(without, formulas);
  return {
    productionPoints: productionPoints - rest.productionPoints,
    price: price - rest.price,
  };
}
