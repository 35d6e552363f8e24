/*
 * Checks the two popups that move items between a backpack and a company: what they say of the
 * item, which amount they suggest and which input they accept. A helper starts the app, opens one
 * popup and returns a mocked callback and a way to type into the amount field. The callback's
 * calls show what the popup hands on.
 */
import { expect, it, vi } from "vitest";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

/**
 * Only the damage is expected among the stat lines; the dodge of "0" and the range are not. The
 * two strengths appear as 7 / 9.
 */
const bow = {
  itemInfo: {
    ItemType: {
      name: "Bow",
      description: "-",
      min_damage: "3",
      max_damage: "5",
      min_range: "1",
      max_range: "5",
      dodge: "0",
    },
    ItemTypeCategory: { name: "Weapons" },
  },
  itemStrength: 7,
  strengthStart: 9,
};

/** Opens the popup for a stack of 12, of which the backpack can spare 8. */
async function openMove(from: "backpack" | "company") {
  const callback = vi.fn();
  const { app } = await startApp({
    "inventory.availableItemInfo": [{ body: { ...bow, total_count: 8 } }],
    "business.itemInfo": [{ body: bow }],
  });
  // Both popups are told of 12 items. The backpack's reply says that 8 are available, so its field
  // starts at 8, while the company's starts at 12.
  const options = { number: 12, callback };
  if (from === "backpack")
    app.screens.modal("business/move-item-to-company-popup", { ...options, itemId: 4 });
  else app.screens.modal("business/move-item-to-user-popup", { ...options, itemTypeId: 9 });
  await everythingOpened();
  const [field] = shown(".js-items-number") as HTMLInputElement[];
  const type = (text: string) => {
    if (!field) return;
    field.value = text;
    // Setting a value from code fires no event, so the input event is sent by hand; it bubbles so
    // that a listener further up hears it as well.
    field.dispatchEvent(new Event("input", { bubbles: true }));
  };
  return { callback, field, type };
}

it("says of an item only what counts, and offers all that can be moved", async () => {
  const { field } = await openMove("company");
  expect(texts(".c-stat-lines li")).toEqual(["3 - 5 damage"]);
  expect(texts(".c-about-item p")).toEqual(["Weapons", "7 / 9 strength"]);
  expect(field?.value).toBe("12");
  expect((await openMove("backpack")).field?.value).toBe("8");
});

it.each([
  ["", false],
  ["2.5", false],
  ["3.0", true],
  ["-1", true],
])("hands on what was typed only if it is a whole number: %j", async (typed, isWhole) => {
  const { callback, type } = await openMove("company");
  type(typed);
  await tap(".js-confirm");
  // The callback must receive the text as typed: "3.0" counts as whole and arrives as "3.0", not
  // as the number 3. For "2.5" it isn't called at all and the error shows instead.
  expect(callback.mock.calls).toEqual(isWhole ? [[typed]] : []);
  expect(texts(".js-int-error")).toEqual(isWhole ? [] : ["Input int number"]);
});
