/*
 * Checks how the typed fields of a logotype form are read, what a sale leaves for the author, and
 * which problem is reported first. Each row of the last table changes one acceptable form, picture
 * or configuration just enough to meet the expected text.
 */
import { expect, it } from "vitest";
import { logotypeConfig } from "../../requests/replies/blueprints";
import { logotypeProblem, payout, priceIn, quantityIn } from "./logotype";

const form = { quantity: "0", price: "10", code: "" };

// "1e3" fails the pattern because of its letter, while "1.2.3" passes it and becomes 0 only after
// sumIn.
it.each([
  ["10", 10],
  ["0.5", 0.5],
  ["1e3", 0],
  ["", 0],
  ["1.2.3", 0],
])("reads %j as the price %d", (price, read) => {
  expect(priceIn({ ...form, price })).toBe(read);
});

it.each([
  ["2.7", 2],
  ["0", 0],
  ["-1", undefined],
  ["", undefined],
  ["many", undefined],
])("reads %j as the quantity %s", (quantity, read) => {
  expect(quantityIn({ ...form, quantity })).toBe(read);
});

it.each([
  [10, 0.3, 7],
  [0.01, 0.3, 0],
  [8.35, 0.3, 5.84],
  [1.1, 0.1, 0.99],
])("pays for %d at a commission of %d %d", (price, rate, paid) => {
  expect(payout(price, rate)).toBe(paid);
});

const picture = (size = 1_048_576, isImage = true) => ({
  getSize: () => size,
  isImage: () => isImage,
});
const categories = { arms: "Arms" };

// A picture of exactly 1,048,576 bytes still passes. "constructor" is refused because only own
// keys of the categories count, not inherited ones. A quantity of 0 passes without a maximum, but
// not once there is one.
it.each<[string | undefined, object, ReturnType<typeof picture> | undefined, string, object]>([
  [undefined, {}, picture(), "arms", {}],
  [undefined, { code: "aB34" }, picture(), "arms", {}],
  ["Select valid image for logotype", { price: "" }, undefined, "", {}],
  ["Select valid image for logotype", {}, picture(5, false), "arms", {}],
  ["Image file is too big", {}, picture(1_048_577), "arms", {}],
  ["Select valid category for logotype", {}, picture(), "constructor", {}],
  ["Set valid price for logotype", { price: "0.99" }, picture(), "arms", {}],
  ["Set valid price for logotype", { price: "4" }, picture(), "arms", { min_price: 5 }],
  ["Set valid quantity for logotype", { quantity: "" }, picture(), "arms", {}],
  ["Set valid quantity for logotype", {}, picture(), "arms", { create_max_quantity: 100 }],
  [
    "Set valid quantity for logotype",
    { quantity: "101" },
    picture(),
    "arms",
    { create_max_quantity: 100 },
  ],
  ["Code must be at least 4 characters long", { code: "abc" }, picture(), "arms", {}],
  ["Code must be less than 8 characters long", { code: "abcdefghi" }, picture(), "arms", {}],
  ["Code must contain only digits and latin characters", { code: "a_bc" }, picture(), "arms", {}],
])("says %j of %j", (problem, typed, image, category, settings) => {
  const config = logotypeConfig({ config: { categories, comission: 0, ...settings } });
  expect(logotypeProblem({ ...form, ...typed }, image, category, config)).toBe(problem);
});
