/*
 * Drives the popup of an item through scripted replies, with the sign-in screen below it.
 * `openItem` builds the item, opens its popup and collects the events about items and the
 * inventory. Tables of cases then check which action is offered first, and which taps lead to
 * which message and events. The later tests cover players who leave or decline halfway, and items
 * whose use form asks for more, such as a type and a city or a company for a blueprint.
 */
import { expect, it, vi } from "vitest";
import { fine, later, type Part, refusal, type Script } from "../../controllers/test-server";
import type { StorageChange, UseForm } from "../../requests/replies/inventory";
import type { ItemType } from "../../requests/replies/items";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

interface Item {
  readonly type?: Partial<ItemType>;
  readonly equipped?: boolean;
  readonly isResetCert?: boolean;
  readonly msg?: string;
}

/**
 * A reply that carries a message for the player, and whatever else a case needs besides.
 */
const told = (msg: string, more: Part<StorageChange> = {}) => ({
  body: { setFlash: [{ msg }], ...more },
});

/** Opens the popup of an item over the sign-in, and notes what the client tells itself. */
async function openItem(
  { type, equipped = false, isResetCert = false, msg = "" }: Item,
  script: Script,
) {
  // A hat to wear, unless `type` says otherwise. Its name holds tags that must show up as plain
  // text, and a doubled `%%` of which a single `%` must remain.
  const sent = {
    name: "Hat <b>100%%</b>",
    type: "head_items",
    class: "",
    can_use: false,
    ...type,
  };
  const itemInfo = { ItemType: sent, ItemTypeCategory: { name: "Hats", alias: "<i>Hats</i>" } };
  // By default the form is `empty`, so using the item asks for nothing more. The script comes last
  // and can replace any of these replies.
  const client = await startApp({
    "inventory.itemInfo": [{ body: { itemInfo, currentItem: { UserItem: { id: 5, equipped } } } }],
    "inventory.itemTypeInfo": [{ body: { itemInfo } }],
    "inventory.useForm": [{ body: { empty: true } }],
    ...script,
  });
  const { app } = client;
  const events: string[] = [];
  // The mock swallows every event on `app.vent`, so no listener reacts and changes what the test
  // sees. It is set only after the start, which therefore runs as usual.
  const trigger = vi.spyOn(app.vent, "trigger").mockImplementation((name) => {
    // Keeps the part after the last colon, so `inventory:item_used` is noted as `item_used`.
    // Events whose names don't match are dropped.
    if (/:item|:inv|:special/.test(name)) events.push(name.replace(/.*:/, ""));
  });
  const options = { itemId: 5, itemTypeId: 2, inventory: [], isResetCert, msg };
  app.screens.modal("inventory/popup", options);
  await everythingOpened();
  return { ...client, events, trigger };
}

/**
 * A reply with a storage is what brings `inventory_changed` in the cases below; a plain `fine`
 * brings only the event of the action itself.
 */
const changed = { storage: { itemsArray: [], inventorySize: 20 } };
const usable = { type: { type: "tool", can_use: true } };
/**
 * The `special` mark sends the item through `inventory.useSpecial` instead of `inventory.use`.
 */
const special = { type: { ...usable.type, special: 1 } };
const food = { type: { type: "food" } };

it("shows texts that players have written as they are", async () => {
  await openItem({}, {});
  expect(texts("h2")).toEqual(["Hat <b>100%</b>"]);
  expect(texts(".c-about-item__category")).toEqual(["<i>Hats</i>"]);
});

// Only the first button is compared, so the order counts: use comes before eating, and throwing
// away comes first only where nothing else fits.
it.each<[string, Item, string]>([
  ["worn", { equipped: true }, "Undress"],
  ["to wear", {}, "Wear"],
  ["a receipt", { type: { type: "receipt", class: "ring_items" } }, "Use"],
  ["to use, though it can be eaten", { type: { type: "food", can_use: true } }, "Use"],
  ["to eat", food, "Eat"],
  ["to keep", { type: { type: "furniture" } }, "Throw"],
])("offers for what is %s what fits best", async (_, item, action) => {
  await openItem(item, {});
  expect(texts("button")[0]).toBe(action);
});

// Each case gives its name, the item, the taps in order, the server's replies, the message
// expected and the events expected. An empty message means that no dialog may follow. Refusals
// bring their message but no event, whether the form or the action itself is refused.
it.each<[string, Item, string[], Script, string, string[]]>([
  [
    "wears",
    {},
    [".js-put-on"],
    { "inventory.putOn": [fine] },
    "",
    ["item_put_on", "item_equipped"],
  ],
  [
    "uses",
    usable,
    [".js-use"],
    { "inventory.use": [told("Better", changed)] },
    "Better",
    ["item_used", "inventory_changed"],
  ],
  [
    "uses in its own way",
    special,
    [".js-use"],
    { "inventory.useSpecial": [{ body: changed }] },
    "Item received",
    ["special_item_used", "inventory_changed"],
  ],
  [
    "eats after a warning",
    { ...food, msg: "Full already" },
    [".js-eat", ".js-confirm"],
    { "inventory.eat": [{ body: changed }] },
    "",
    ["item_eaten", "inventory_changed"],
  ],
  [
    "throws away",
    {},
    [".js-throw", ".js-confirm"],
    { "inventory.remove": [fine] },
    "",
    ["item_thrown"],
  ],
  ["keeps", {}, [".js-throw", ".js-cancel"], {}, "", []],
  ["fails to use", usable, [".js-use"], { "inventory.use": [refusal("No")] }, "No", []],
  ["may not use", usable, [".js-use"], { "inventory.useForm": [refusal("Never")] }, "Never", []],
  [
    "fails to use in its own way",
    special,
    [".js-use"],
    { "inventory.useSpecial": [refusal("No")] },
    "No",
    [],
  ],
  ["fails to eat", food, [".js-eat"], { "inventory.eat": [refusal("No")] }, "No", []],
  [
    "fails to throw away",
    {},
    [".js-throw", ".js-confirm"],
    { "inventory.remove": [refusal("No")] },
    "No",
    [],
  ],
])(
  "%s an item, and tells it over the screen below",
  async (_, item, taps, script, said, events) => {
    const client = await openItem(item, script);
    for (const hook of taps) await tap(hook);
    // The item's popup must be gone in every case. Only where there is something to say does a
    // common dialog lie over the sign-in.
    expect(client.open()).toEqual(["login", ...(said ? [expect.stringMatching(/common/)] : [])]);
    expect(texts(".js-msg")).toEqual(said ? [said] : []);
    expect(client.events).toEqual(events);
  },
);

it.each<[string, Item, Part<UseForm>]>([
  ["at once", usable, { empty: true }],
  ["in its own way", special, { empty: true }],
  ["for a type and a city", usable, { empty: false }],
  ["after a question", { ...usable, isResetCert: true }, { empty: true }],
])("keeps what is used %s when the player leaves before that is known", async (_, item, form) => {
  // The form is held back, so the player can close the popup between the tap and the answer.
  const answer = later<"inventory.useForm">();
  const client = await openItem(item, { "inventory.useForm": [answer.said] });
  await tap(".js-use");
  await tap(".js-close");
  answer.say({ body: form });
  await everythingOpened();
  // The late answer may neither open a dialog for a type, a city or a question, nor use the item.
  expect([client.open(), client.actions()]).toEqual([["login"], []]);
});

it("shows nothing as used whose question the player says no to", async () => {
  const { actions } = await openItem({ ...usable, isResetCert: true }, {});
  await tap(".js-use");
  await tap(".js-cancel");
  // After the refusal the button is there to be tapped again, and no button is marked as done.
  expect(shown(".js-use")).toHaveLength(1);
  expect(shown(".c-btn__done")).toEqual([]);
  expect(actions()).toEqual([]);
});

it("asks for a type and a city before it sends anything", async () => {
  const { actions } = await openItem(usable, {
    "inventory.useForm": [{ body: { empty: false, options: { 2: "Tram" } } }],
    "inventory.use": [told("Known")],
    cities: [{ body: { cities: { 7: "Lindholm" } } }],
  });
  await tap(".js-use");
  // Each round confirms too early, reads what is missing, dismisses that message and then fills in
  // the field. The first `.js-ok` tries to send and the second closes the message. The type is
  // asked for before the city.
  for (const [missing, field] of [
    ["Select the type", ".js-select-type"],
    ["Select the city", ".js-select-city"],
  ] as const) {
    await tap(".js-ok");
    expect(texts(".js-msg")).toEqual([missing]);
    await tap(".js-ok");
    await tap(field);
    await tap(".js-select");
  }
  // All the early attempts were stopped in the client; only the tap below, with both fields
  // filled, reaches the server.
  expect(actions()).toEqual([]);
  await tap(".js-ok");
  expect(actions()).toEqual(["inventory.use"]);
  expect(texts(".js-msg")).toEqual(["Known"]);
});

// The form of a blueprint lists the companies that can make the item. An empty list leads to a
// notice and one company to the screen for using the blueprint; either takes the place of the
// item's popup.
it.each([
  ["no company can make", { isBlueprint: true, companies: [] }, ["login", "common/info-popup"]],
  [
    "a company can make",
    {
      isBlueprint: true,
      companies: [{ Company: { id: 3, name: "Mill" }, City: { name: "Lindholm" } }],
      item: { ItemType: { name: "Steak" } },
    },
    ["login", "inventory/use-blueprint"],
  ],
])("leads from a blueprint of what %s", async (_, form, screens) => {
  const { open } = await openItem(usable, { "inventory.useForm": [{ body: form }] });
  await tap(".js-use");
  expect(open()).toEqual(screens);
});
