/*
 * Checks how the two sides of a duel are told apart and how their things are laid out in places.
 * Things are compared by id, with a mark on those that broke or were lost.
 */
import { expect, it } from "vitest";
import { duel } from "../requests/replies/duels";
import { gearOf, mainArmor, sidesOf } from "./duel";

const item = (id: number, type = "") => ({ id, type, name: `${id}` });
const fought = (userWin: boolean, own: object, result: object = {}) =>
  duel({
    userWin,
    result: { clone: { name: "Anna", ...own }, enemyClone: { name: "Rosa" }, ...result },
  });
const ids = (items: readonly ({ id: number; isBroken: boolean } | undefined)[]) =>
  items.map((one) => one && `${one.id}${one.isBroken ? " broken" : ""}`);

// The places are head, body, legs and boots. The cape fits none of them and is left out. The
// single main piece is the first body armour, unlike in the places, or the first piece where there
// is none.
it("puts armour in its places, the later piece of a kind first", () => {
  const armor = [
    item(1, "armorBoots"),
    item(2, "armorBody"),
    item(3, "armorBody"),
    item(4, "cape"),
  ];
  const { win } = sidesOf(fought(true, { armor }));
  expect(ids(gearOf(win).armor)).toEqual([undefined, "3", undefined, "1"]);
  expect(mainArmor(win)?.id).toBe(2);
  expect(mainArmor({ ...win, armor: win.armor.slice(0, 1) })?.id).toBe(1);
});

// Each loss uses up one entry, so a single loss marks just the first of two things with the same
// id.
it.each([
  ["once for each loss", [item(7)], [], ["7 broken", "7"]],
  ["as often as something is named", [item(7)], [item(7)], ["7 broken", "7 broken"]],
])("marks the player's own things %s, whoever has won", (_, brokenItems, itemsLost, weapons) => {
  const own = { weapons: [item(7), item(7)], gadgets: [item(8)] };
  for (const hasWon of [true, false]) {
    const sides = sidesOf(fought(hasWon, own, { brokenItems, itemsLost }));
    const [mine, theirs] = hasWon ? [sides.win, sides.loose] : [sides.loose, sides.win];
    expect([mine.name, theirs.name]).toEqual(["Anna", "Rosa"]);
    expect(ids(gearOf(mine).weapons)).toEqual(weapons);
    expect(ids(gearOf(mine).gadgets)).toEqual(["8"]);
  }
});
