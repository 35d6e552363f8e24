/*
 * Opens the profile on a scripted backpack and header and checks its items, its choice of clones,
 * its purchases and how it follows changes. Things are described in a short form that a builder
 * turns into full items, and one opener merges a test's settings into the defaults. Most figures
 * expected below follow from those defaults. Events are triggered on the app itself, as other
 * parts of it would do.
 */
import { describe, expect, it, vi } from "vitest";
import { fine, type Part, refusal, type Script } from "../controllers/test-server";
import type { ShortInfo } from "../requests/player";
import type { Backpack } from "../requests/replies/inventory";
import { itemType, storage } from "../requests/replies/items";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

/**
 * What a test says of an item; the builder below has a default for all but the id. A thing with a
 * `slot` is worn, one without lies in the backpack.
 */
interface Thing {
  readonly id: number;
  readonly type?: string;
  readonly category?: number;
  readonly slot?: string;
  readonly quantity?: number;
  readonly strength?: number;
}

/**
 * The type's id is always 100 more than the item's, so thing 9 has type 109, the one energy drink
 * in the default backpack.
 */
const thing = ({ id, type = "food", category = 1, slot, quantity = 1, strength = 0 }: Thing) => ({
  UserItem: {
    id,
    item_type_id: 100 + id,
    equipped: Boolean(slot),
    equipped_slot: slot,
    quantity,
    strength,
  },
  ItemType: { id: 100 + id, name: `Thing ${id}`, type, category_id: category },
});

/**
 * Fifteen digits are still exact in a JavaScript number, so the header can be expected to show
 * them in full.
 */
const user = { username: "Anna", prestige: 10, zd_balance: 999_999_999_999_999, zg_balance: 12.5 };

interface Setting {
  readonly things?: readonly Thing[];
  readonly inventory?: Part<Backpack>;
  readonly info?: Part<ShortInfo>;
  readonly options?: { readonly from?: string };
  readonly script?: Script;
}

/**
 * The given inventory replaces whole keys, without merging inside them: `expandInfo: { size_step:
 * 0 }` leaves neither cost nor currency. The script comes last and can replace even the replies
 * for the header and the backpack.
 */
async function openProfile({ things = [], inventory, info, options, script }: Setting = {}) {
  const backpack = {
    storage: { itemsArray: things.map(thing), inventorySize: 5 },
    energy_drinks_ids: [109],
    energy: 400,
    max: 10,
    current: 5,
    expandInfo: { size_step: 5, step_cost: 100, currency: "dadizuro" },
    ...inventory,
  };
  const client = await startApp({
    "user.info.short": [{ body: { user: { User: user }, ...info } }],
    inventory: [{ body: backpack }],
    ...script,
  });
  client.app.screens.dialog("profile", options);
  await everythingOpened();
  return client;
}

const clones = () => shown(".js-button-energy") as HTMLButtonElement[];
const chosen = () => texts("[aria-pressed=true]");
/**
 * Disabled buttons add an empty array, which `flatMap` drops. The values left are strings, as
 * `dataset` holds them.
 */
const enabled = () => clones().flatMap(({ disabled, dataset }) => (disabled ? [] : dataset.value));

/**
 * "military" brings out the choice of clones; the two ids must reach the tactics unchanged.
 */
const attack = { from: "military", areaId: 1, postId: 2 };

describe("supplies for an attack", () => {
  const inSlot = (type: string, rest: Partial<Thing>) =>
    ({ id: 1, slot: "quick_inventory_1", type, ...rest }) as const;

  // Ammunition counts by the hundred for each clone, rounded down: 250 serve 2, 401 serve 4 and
  // 500 serve all five, so no warning is due. Kits and specials count singly, the weapon by its
  // strength of 4, and the bracelet never runs short.
  it.each([
    [inSlot("ammunition", { quantity: 250 }), "2"],
    [inSlot("ammunition", { quantity: 401 }), "4"],
    [inSlot("ammunition", { quantity: 500 }), undefined],
    [inSlot("first_aid_kit", { quantity: 3 }), "3"],
    [inSlot("special", { quantity: 5 }), undefined],
    [inSlot("first_weapon_items", { category: 16, strength: 4 }), "4"],
    [inSlot("bracelet_items", { category: 24 }), undefined],
  ])("of %j suffice for %s of five clones", async (worn, suffices) => {
    await openProfile({ things: [worn], options: attack });
    // With the one clone chosen at first, each of these things suffices, so a warning may appear
    // only after the click.
    expect(shown(".c-item--warning")).toEqual([]);
    shown("[data-value='5']")[0]?.click();
    const warned = shown(".c-item--warning").map(({ dataset }) => dataset.slotId);
    expect(warned).toEqual(suffices ? ["quick_inventory_1"] : []);
    const line = `Youll have Thing 1 only for ${suffices} clones`;
    expect(texts(".c-row__title").filter((text) => text?.startsWith("Youll"))).toEqual(
      suffices ? [line] : [],
    );
  });

  // A clone takes 20 energy: 400 is just enough for 20 clones, 99 is one short of the 100 for
  // five, and 19 is too little for one. The choice stays at 1 even where its button is disabled.
  it.each([
    [400, ["1", "5", "10", "20"]],
    [99, ["1"]],
    [19, []],
  ])("go to as many clones as %s energy allows", async (energy, choices) => {
    // Opened with 100, so the buttons expected can come only from the event.
    const { app } = await openProfile({ inventory: { energy: 100 }, options: attack });
    app.userEvents.trigger("energy:updated", energy);
    expect([enabled(), chosen()]).toEqual([choices, ["1"]]);
  });

  it("are followed by the tactics, for which the profile makes room", async () => {
    const { app, open } = await openProfile({ options: attack });
    const dialog = vi.spyOn(app.screens, "dialog").mockImplementation(() => {});
    shown("[data-value='10']")[0]?.click();
    await tap(".js-tactics");
    expect(dialog.mock.calls).toEqual([
      ["military-base/tactics", { areaId: 1, postId: 2, clonesCount: 10 }],
    ]);
    expect(open()).not.toContain("profile");
  });
});

describe("the backpack", () => {
  const full = Array.from({ length: 7 }, (_, id) => ({ id }));

  // Three things in five places leave two empty cells. Seven things keep a cell each, and the
  // number of empty ones stops at 0 instead of going below.
  it.each([
    [full.slice(0, 3), "(3 / 5)", 3, 2],
    [full, "(7 / 5)", 7, 0],
  ])("has a cell for each place and each thing", async (things, title, filled, empty) => {
    await openProfile({ things });
    expect(texts(".c-title__count")).toEqual([title]);
    expect(shown("[data-storage-index]")).toHaveLength(filled);
    expect(shown(".c-items .c-item--empty")).toHaveLength(empty);
  });

  // By default 5 places can grow by 5 up to 10. No offer is made at the maximum, with a step of 0,
  // or before an attack.
  it.each([
    [{}, undefined, 1],
    [{ max: 5 }, undefined, 0],
    [{ expandInfo: { size_step: 0 } }, undefined, 0],
    [{}, attack, 0],
  ])("offers more places with %j and the options %j: %i", async (inventory, options, offers) => {
    await openProfile({ inventory, ...(options && { options }) });
    expect(shown(".js-buy-slots")).toHaveLength(offers);
  });

  it.each([
    [fine, "Well done"],
    [refusal("You can't afford this"), "You can't afford this"],
  ])("grows once the player is sure, and says what has come of it", async (answer, message) => {
    const { app, actions } = await openProfile({ script: { "inventory.buySlots": [answer] } });
    const ask = vi.spyOn(app.server, "ask");
    await tap(".js-buy-slots");
    expect(actions()).toEqual([]);
    await tap(".js-confirm");
    // The size sent is the new total, 5 + 5 = 10, not the number of places added. Further
    // arguments of `ask` are left out of the comparison.
    expect(ask.mock.calls.map(([pointer, options]) => [pointer, options])).toEqual([
      ["inventory.buySlots", { size: 10 }],
    ]);
    expect(texts(".js-msg")).toEqual([message]);
  });
});

describe("a tap on a thing", () => {
  // Effects of categories 5 and 10 are running. 10 is not among the food categories, so a thing of
  // that category brings no warning although its number matches.
  const fed = { eatEffects: [{ item: [{ category_id: 5 }] }, { item: [{ category_id: 10 }] }] };

  // The last column is the warning: `undefined` means the screen gets no `msg` at all, while an
  // empty string means there is nothing to warn of.
  it.each([
    ["an energy drink", { id: 9 }, "inventory/energy-popup", undefined],
    ["other food than the last", { id: 1, category: 6 }, "inventory/popup", ""],
    ["food like the last", { id: 1, category: 5 }, "inventory/popup", "Warning food same category"],
    ["no food at all", { id: 1, category: 10 }, "inventory/popup", ""],
  ])("opens %s", async (_, food, screen, msg) => {
    const { app } = await openProfile({ things: [food], info: fed });
    const modal = vi.spyOn(app.screens, "modal").mockImplementation(() => {});
    await tap(".js-item-action");
    const [id, options] = modal.mock.calls[0] ?? [];
    expect(id).toBe(screen);
    expect(options).toMatchObject({ itemId: food.id, itemTypeId: 100 + food.id });
    expect((options as { msg?: string }).msg).toBe(msg);
  });
});

// The event alone has to turn the count from one thing in five places into two in six.
it("shows whole balances, and at once what is left in the backpack", async () => {
  const { app } = await openProfile({ things: [{ id: 1 }] });
  expect(texts(".js-currency")).toEqual(["999 999 999 999 999", "12.50"]);

  const left = storage({ itemsArray: [2, 3].map((id) => thing({ id })), inventorySize: 6 });
  app.vent.trigger("inventory:inventory_changed", { data: left });
  expect(texts(".c-title__count")).toEqual(["(2 / 6)"]);
});

// The new energy is taken over without loading the backpack again; using a drink does load it, and
// the header with it. The five clones chosen in between must outlast that load.
it("follows energy and balances, and leaves the player's choice alone", async () => {
  const poorer = { user: { User: { ...user, zd_balance: 7 } } };
  const { app, sent } = await openProfile({
    options: attack,
    script: {
      "user.info.short": [{ body: { user: { User: user } } }, { body: poorer }],
      "inventory.useEnergyDrink": [fine],
    },
  });
  // 100 is exactly what five clones need, so the next click finds its button enabled.
  app.userEvents.trigger("energy:updated", 100);
  shown("[data-value='5']")[0]?.click();
  expect(sent.filter((pointer) => pointer === "inventory")).toHaveLength(1);
  await app.server.ask("inventory.useEnergyDrink", { itemId: 9, itemTypeId: 109, count: 1 });
  await everythingOpened();
  expect(sent.filter((pointer) => pointer === "inventory")).toHaveLength(2);
  expect(texts(".js-currency")).toEqual(["7", "12.50"]);
  expect(chosen()).toEqual(["5"]);
});

// Using the blueprint must make the open profile load its backpack a second time.
it("has a blueprint no more once a company has learned from it", async () => {
  const { app, sent } = await openProfile({
    things: [{ id: 1 }],
    script: { "business.addBlueprintToProduction": [fine] },
  });
  app.screens.modal("inventory/use-blueprint", {
    itemId: 1,
    productionItem: itemType({ name: "Steak" }),
    companies: [{ Company: { id: 3, name: "Mill" }, City: { name: "Lindholm" } }],
  });
  await everythingOpened();
  // The order matters: the company is picked before the blueprint can be used on it.
  for (const hook of [".js-select-company", ".js-custom-select", ".js-use"]) await tap(hook);
  expect(texts(".js-msg")).toEqual(["Blueprint used"]);
  expect(sent.filter((pointer) => pointer === "inventory")).toHaveLength(2);
});
