/*
 * Compares a design with the limits of its product class and gives the text for one reason why it
 * can't be finished. Problems are gathered in a fixed order, parameters first, then each property,
 * then the design as a whole, and the last one wins. In a pair of limits, a 0 on either side means
 * that this side has no limit.
 */
import type {
  DesignerConfig,
  Limits,
  Material,
  ProductClass,
  Property,
} from "../../requests/replies/blueprints";
import type { Design, Quantities } from "./design";

const sum = (numbers: readonly number[]) => numbers.reduce((total, one) => total + one, 0);

const parameters = [
  ["strength_val", "Select Durability within a valid range"],
  ["max_range", "Select Distance within a valid range"],
] as const;

/** The key of a text, and what belongs into its placeholders. */
export interface Problem {
  readonly text: string;
  readonly names: Readonly<Record<string, string>>;
}

type Names = Pick<DesignerConfig, "itemCategories"> & {
  readonly materials: Readonly<Record<string, Material>>;
};

/** Which of the two texts a count deserves that is beyond its limits. */
const broken = ([min, max]: Limits, count: number, tooFew: string, tooMany: string) => [
  ...(min > 0 && count < min ? [tooFew] : []),
  ...(max > 0 && count > max ? [tooMany] : []),
];

function problemsOf(
  { title, quantity_by_category_id: limits, quantity_total }: Property,
  chosen: Quantities,
  { materials, itemCategories }: Names,
): Problem[] {
  const entries = Object.entries(chosen);
  // Without a category this counts everything. A material whose id is unknown belongs to no
  // category, yet still counts in the total. The keys of the limits are strings, hence the
  // conversion before comparing.
  const countOf = (category?: string) =>
    sum(
      entries
        .filter(([id]) => !category || materials[id]?.category_id === Number(category))
        .map(([, quantity]) => quantity),
    );
  const ofCategories = Object.entries(limits).flatMap(([category, limit]) =>
    broken(
      limit,
      countOf(category),
      "You need more resources of type {{category}} for {{property}}",
      "You selected too many resources of type {{category}} for {{property}}",
    ).map((text) => ({
      text,
      names: { "{{category}}": itemCategories[category] ?? "", "{{property}}": title },
    })),
  );
  const inAll = broken(
    quantity_total,
    countOf(),
    "You need more resources for {{property}}",
    "You selected too many resources for {{property}}",
  );
  // The total comes after the categories, so it hides them: one piece where a category needs 2 and
  // the total needs 3 is reported as too few in all.
  return [...ofCategories, ...inAll.map((text) => ({ text, names: { "{{property}}": title } }))];
}

/** Why a design can't be finished yet; of several reasons the one that the player met last. */
export function problemOf(
  design: Design,
  { base_parameters: base, properties }: ProductClass,
  names: Names,
): Problem | undefined {
  // Null or absent counts as 0 on both sides, so a class without a durability asks for none.
  const ofParameters = parameters.flatMap(([name, text]) =>
    (design.base_parameters[name] ?? 0) < (base[name] ?? 0) ? [{ text, names: {} }] : [],
  );
  const ofProperties = Object.entries(properties).flatMap(([name, property]) =>
    problemsOf(property, design.properties[name] ?? {}, names),
  );
  const all = Object.values(design.properties).flatMap((chosen) => Object.values(chosen));
  // Quantities set back to 0 stay in the design, so the sum has to be tested and not the number of
  // entries.
  const isEmpty = sum(all) < 1;
  const ofAll = isEmpty ? [{ text: "You need to use at least one resource", names: {} }] : [];
  return [...ofParameters, ...ofProperties, ...ofAll].at(-1);
}
