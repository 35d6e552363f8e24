/*
 * Drives a workbench through choices of type, class, parameter and quantity, with a small
 * configuration whose formulas are simple enough to work out by hand. Each test starts from a new
 * workbench and reads back the design, the computed values, the costs or the problem. The tables
 * at the end check the durabilities and distances that are offered for a class.
 */
import { describe, expect, it } from "vitest";
import { designerConfig, materials } from "../../requests/replies/blueprints";
import { distances, durabilities } from "./choices";
import { Workbench } from "./workbench";

/**
 * With a factor of "2", the formula `sum` gives twice the number of pieces chosen.
 */
const property = (fn: string, more: object = {}) => ({
  title: `The ${fn}`,
  fn,
  fn_args: { factor: "2" },
  resources_category_id: ["1"],
  ...more,
});

/** As PHP sends it. */
const sent = {
  types: { Arms: "Weapons", Furniture: "For the home" },
  config: {
    Arms: [
      {
        title: "Rifle",
        base_parameters: { strength_val: "100", max_range: 4 },
        item_type_attributes: [],
        properties: {
          max_damage: property("sum"),
          prestige: property("sum", { quantity_total: [0, "9"] }),
          critical: property("constant"),
        },
      },
      { title: "Cannon", base_parameters: { max_range: "12" }, properties: [] },
      {
        title: "Trap",
        base_parameters: { strength_val: null },
        properties: {
          dodge: property("sum", {
            title: "Dodge",
            resources_category_id: [2, 1],
            quantity_by_category_id: { 1: [2, 5], 2: [0, 3] },
            quantity_total: [3, 6],
          }),
        },
      },
    ],
    Furniture: [
      { title: "Chair", base_parameters: [], properties: { hp_bonus: property("lost") } },
    ],
  },
  itemTypes: {
    7: { id: "7", name: "Steel", category_id: "1", level: "3", price: "1.5" },
    8: { id: "8", name: "Iron", category_id: "1", level: "1", price: "0.5" },
    9: { id: "9", name: "Oak", category_id: "2", level: "1", price: "2" },
  },
  itemCategories: { 1: "Metal", 2: "Wood" },
  relations: {
    sum: "(args, chosen) => { let n = 0; for (const id in chosen) n += chosen[id] * args.factor; return n }",
    constant: "() => 1.005",
    lost: "() => window.innerWidth",
    productionPointsRelation:
      "(all) => { let n = 0; for (const p in all) for (const id in all[p]) n += all[p][id]; return n / 2 }",
    priceRelation:
      "(all, types) => { let n = 0; for (const p in all) for (const id in all[p]) n += all[p][id] * types[id].price; return n }",
  },
};

/**
 * Changes replace whole top-level entries, so a test that alters one relation has to spread the
 * others in again.
 */
const start = (changes: object = {}) => {
  const config = designerConfig({ ...sent, ...changes });
  return new Workbench(config, materials(config.itemTypes));
};

it("starts with the first class of the first type as it is by itself", () => {
  const { userValues, computedValues } = start();
  expect(userValues).toEqual({
    type: "Arms",
    class: "0",
    properties: {},
    base_parameters: { strength_val: 100, max_range: 4 },
  });
  // The constant 1.005 has to become 1.01. A plain Math.round(1.005 * 100) / 100 would give 1,
  // because the product falls just below 100.5.
  expect(computedValues).toEqual({
    properties: { max_damage: 0, prestige: 0, critical: 1.01 },
    base_parameters: { strength_val: 100, max_range: 4 },
    productionPoints: 0,
    price: 0,
  });
});

it("works out with every choice what the product does and costs", () => {
  const bench = start();
  bench.chooseQuantity("max_damage", "7", 5);
  bench.chooseQuantity("prestige", "8", 2);
  // Five pieces doubled are 10, divided by the range of 4 that makes 2.5. Seven pieces give 3.5
  // production points, rounded to 4, and the price is 5 * 1.5 + 2 * 0.5.
  expect(bench.computedValues).toMatchObject({
    properties: { max_damage: 2.5, prestige: 4 },
    productionPoints: 4,
    price: 8.5,
  });
  // Savings are differences of rounded points: without max_damage 2 pieces remain, worth 1 point,
  // so 4 - 1 = 3. Without the iron 5 pieces remain, and their 2.5 points round to 3, so 4 - 3 = 1.
  expect(bench.costOf("max_damage")).toEqual({ productionPoints: 3, price: 7.5 });
  expect(bench.costOf("prestige", "8")).toEqual({ productionPoints: 1, price: 1 });

  // What lasts longer does less at a time, and costs the same.
  bench.chooseParameter("strength_val", 150);
  bench.chooseParameter("max_range", 10);
  // A durability of 150 instead of 100 leaves two thirds of each value. Damage is 10 * 2/3 / 10 =
  // 0.67, and prestige is 2.67 rounded down to 2. Only damage is divided by the range.
  expect(bench.computedValues).toMatchObject({
    properties: { max_damage: 0.67, prestige: 2, critical: 0.67 },
    base_parameters: { strength_val: 150, max_range: 10 },
    price: 8.5,
  });
});

it("gives a design up with its type or class", () => {
  const bench = start();
  bench.chooseQuantity("max_damage", "7", 5);
  bench.chooseQuantity("max_damage", "7", 0);
  // A quantity of 0 is kept as an entry and not removed.
  expect(bench.userValues.properties).toEqual({ max_damage: { 7: 0 } });
  bench.chooseClass("2");
  expect(bench.userValues).toEqual({
    type: "Arms",
    class: "2",
    properties: {},
    base_parameters: { strength_val: null },
  });
  // The order comes from the category and then the level of the materials, not from the order in
  // which the class lists its categories. Iron and steel share category 1, and iron has the lower
  // level.
  expect(bench.resources.dodge?.map(({ name }) => name)).toEqual(["Iron", "Steel", "Oak"]);
  bench.chooseType("Furniture");
  expect(bench.userValues).toMatchObject({ type: "Furniture", class: "0", base_parameters: {} });
});

it("keeps the design when the rules change", () => {
  const bench = start();
  bench.chooseQuantity("max_damage", "7", 5);
  const { userValues } = bench;
  const relations = { ...sent.relations, priceRelation: "() => 99" };
  // The new configuration has no classes at all, so the damage of 2.5 can only come from the class
  // that the workbench kept, while the price of 99 shows that the new formulas are in use.
  const config = designerConfig({ ...sent, config: {}, relations });
  bench.renew(config, materials(config.itemTypes));
  expect(bench.userValues).toEqual(userValues);
  expect(bench.computedValues).toMatchObject({ properties: { max_damage: 2.5 }, price: 99 });
});

describe("a design can't be finished", () => {
  // Fills the placeholders in as the player would read them; without a problem the result is an
  // empty text.
  const problem = (bench: Workbench) => {
    const { text = "", names = {} } = bench.problem ?? {};
    return Object.entries(names).reduce((told, [name, is]) => told.replace(name, is), text);
  };

  // All rows use the third class, which needs 2 to 5 pieces of category 1, at most 3 of category
  // 2, and 3 to 6 in all. One piece of steel breaks two rules, and the total is told because it
  // comes last. Six pieces break only the limit of the category, as 6 in all is still allowed.
  it.each<[string, (bench: Workbench) => void, string]>([
    ["without materials", () => {}, "You need to use at least one resource"],
    [
      "with too few in all",
      (bench) => bench.chooseQuantity("dodge", "7", 1),
      "You need more resources for Dodge",
    ],
    [
      "with too many of a category",
      (bench) => bench.chooseQuantity("dodge", "7", 6),
      "You selected too many resources of type Metal for Dodge",
    ],
    [
      "with none of a category that it needs",
      (bench) => bench.chooseQuantity("dodge", "9", 3),
      "You need more resources of type Metal for Dodge",
    ],
    [
      "with too many in all",
      (bench) => {
        // Four and three pieces each keep within their category, but make 7 where 6 is the most.
        bench.chooseQuantity("dodge", "7", 4);
        bench.chooseQuantity("dodge", "9", 3);
      },
      "You selected too many resources for Dodge",
    ],
  ])("%s", (_, choose, words) => {
    const bench = start();
    bench.chooseClass("2");
    choose(bench);
    expect(problem(bench)).toBe(words);
  });

  it("with less than its class has by itself", () => {
    const bench = start();
    // One material has to be chosen first, or the text for an empty design would hide those for
    // the parameters.
    bench.chooseQuantity("max_damage", "7", 1);
    expect(bench.problem).toBeUndefined();
    bench.chooseParameter("max_range", 3);
    expect(problem(bench)).toBe("Select Distance within a valid range");
    bench.chooseParameter("max_range", 4);
    bench.chooseParameter("strength_val", 90);
    expect(problem(bench)).toBe("Select Durability within a valid range");
  });

  // The chair's own formula gives no result, but its price can still be worked out as 1 * 1.5.
  // Without a price relation the price falls back to 0. Both end in the same general text.
  it.each([
    ["refused", "Furniture", {}],
    ["missing", "Arms", { relations: { ...sent.relations, priceRelation: undefined } }],
  ])("by a formula that is %s", (_, type, changes) => {
    const bench = start(changes);
    bench.chooseType(type);
    bench.chooseQuantity("max_damage", "7", 1);
    expect(problem(bench)).toBe("Something went wrong");
    expect(bench.computedValues.price).toBe(type === "Arms" ? 0 : 1.5);
  });
});

// Below 100 the steps are of 10, so 25 ends at 245 and not at 250. From 100 on the base itself is
// the step.
it.each([
  [25, 25, 245, 23],
  [150, 150, 1500, 10],
  [0, 10, 100, 10],
])("offers for a durability of %i those from %i to %i", (base, first, last, count) => {
  const offered = durabilities(base);
  expect([offered[0], offered.at(-1), offered.length]).toEqual([first, last, count]);
});

// The list reaches from the smaller of base and 10 to the larger, and a base of 0 starts at 1.
it.each([
  [0, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
  [8, [8, 9, 10]],
  [12, [10, 11, 12]],
])("offers for a distance of %i %j", (base, offered) => {
  expect(distances(base)).toEqual(offered);
});
