/*
 * Turns the limits on a property's materials into one line of text, leaving out whatever has no
 * limit.
 */
import type { Limits, Property } from "../../requests/replies/blueprints";
import { tr, withColon } from "../../texts";

/**
 * A bound of 0 means no bound. With neither set the result is empty, and limitsText filters it
 * out.
 */
const limitsOf = (name: string, [min, max]: Limits) => {
  const limits = [min > 0 && `${tr("min")} ${min}`, max > 0 && `${tr("max")} ${max}`];
  const told = limits.filter(Boolean).join(", ");
  return told && `${withColon(name)} ${told}`;
};

/** How many materials a property takes: "Metal: min 2, max 5; Resources total: max 10". */
export const limitsText = (
  { quantity_by_category_id: byCategory, quantity_total }: Property,
  categories: Readonly<Record<string, string>>,
): string =>
  [
    ...Object.entries(byCategory).map(([id, limits]) => {
      // A category without a name in the config is dropped, limits and all.
      const name = categories[id];
      return name && limitsOf(name, limits);
    }),
    limitsOf(tr("Resources total"), quantity_total),
  ]
    .filter(Boolean)
    .join("; ");
