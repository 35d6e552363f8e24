/*
 * Tests the storage screen of a company: the order of goods, moving them to and from the backpack,
 * enlarging the storage and the way to selling. Small builders make the goods and the backpack,
 * and one helper opens the screen with default replies that a test can override. Where a request
 * has several replies in its script, they are used up in turn, so a refusal can be followed by a
 * success.
 */
import { expect, it, vi } from "vitest";
import { fine, later, refusal, type Script } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const type = (id: number, category_id: number, produce_hours = 1) => ({
  id,
  name: `T${id}`,
  image: `/${id}.png`,
  category_id,
  produce_hours,
});

/**
 * The rest is the category and, optionally, the hours that making it takes.
 */
const good = (id: number, quantity: number, ...rest: [number, number?]) => ({
  ItemType: type(id, ...rest),
  CompanyItem: { quantity },
});

/**
 * The entry's own id is 100 more than its type's, so the two can be told apart.
 */
const thing = (id: number, quantity: number, category: number) => ({
  UserItem: { id: 100 + id, item_type_id: id, quantity },
  ItemType: type(id, category),
});

/**
 * Category 2 is lighter than category 1 and therefore comes first.
 */
const weights = { 1: 2, 2: 1 };
const backpack = {
  storage: { itemsArray: [thing(5, 1, 1), thing(6, 12, 2)], inventorySize: 6 },
  categorySortWeight: weights,
};
const emptyBackpack = { ...backpack, storage: { itemsArray: [], inventorySize: 6 } };

const goods = [good(1, 1, 1), good(2, 9, 2, 1), good(3, 4, 2, 8)];
const storage = {
  storage: goods,
  storageLevel: { prod_load: 12_000, max_prod: 10_000 },
  next_storage_level: { max_prod: 20_000, confirmation: "Enlarge it for 500zd?" },
};

/**
 * What is held is merged into the storage reply, an inventory replaces the whole backpack, and the
 * script comes last and so overrides any default reply.
 */
async function openStorage({ held = {}, inventory = backpack, script = {} as Script } = {}) {
  const client = await startApp({
    "business.companyInfo": [{ body: { company: { id: 3, name: "Mill" } } }],
    "business.company.effects": [{ body: { effects: [] } }],
    "business.storage": [{ body: { ...storage, ...held } }],
    "inventory.unequipped": [{ body: inventory }],
    "inventory.availableItemInfo": [{ body: { total_count: 12 } }],
    "business.itemInfo": [fine],
    "tradeCenter.lotsCompany": [{ body: { exchanges: [] } }],
    ...script,
  });
  client.app.screens.dialog("business/storage", { companyId: 3 });
  await everythingOpened();
  return client;
}

const typesOf = (hook: string) => shown(hook).map(({ dataset }) => dataset.itemtypeId);

it("puts light categories first, and in them what took longest to make", async () => {
  await openStorage();
  // Goods 2 and 3 are of the light category and come before 1; between them, 8 hours of work go
  // before 1 hour.
  expect(typesOf(".js-storage-item")).toEqual(["3", "2", "1"]);
  expect(texts(".js-storage-item")).toEqual(["4", "9", "1"]);
  expect(typesOf(".js-inventory-item")).toEqual(["6", "5"]);
  // A single piece in the backpack shows no number, though a single piece in the company's storage
  // does.
  expect(texts(".js-inventory-item")).toEqual(["12", ""]);
  expect(texts(".c-progress")).toEqual(["12K / 10K"]);
});

it("leaves the order to the server, and no backpack, where that is empty", async () => {
  await openStorage({ inventory: emptyBackpack });
  // The weights come with the backpack, so without its items the goods stay as the server sent
  // them.
  expect(typesOf(".js-storage-item")).toEqual(["1", "2", "3"]);
  expect(texts(".c-title")).toEqual(["Storage"]);
});

it.each([
  ["the company", ".js-inventory-item", "business.moveItemsToCompany"],
  ["the player", ".js-storage-item", "business.moveItemsToUser"],
] as const)(
  "moves goods to %s, and tells over the storage if that fails",
  async (_, hook, request) => {
    const script = { [request]: [refusal("No room"), fine] };
    const { actions, open } = await openStorage({ script });
    // The first round meets the refusal and the second the success.
    for (const told of [["No room"], []]) {
      await tap(hook);
      await tap(".js-confirm");
      expect(texts(".js-msg")).toEqual(told);
      expect(open().slice(0, 2)).toEqual(["login", "business/storage"]);
      // The popup has closed in both rounds; after the refusal the message is the one screen more.
      expect(open()).toHaveLength(2 + told.length);
      await tap(".js-ok");
    }
    expect(actions()).toEqual([request, request]);
  },
);

it("moves goods until the storage shows it", async () => {
  const answer = later<"business.storage">();
  // The first storage reply opens the screen; the second, asked for after the move, is held back.
  const { open } = await openStorage({
    script: {
      "business.storage": [{ body: storage }, answer.said],
      "business.moveItemsToUser": [fine],
    },
  });
  await tap(".js-storage-item");
  await tap(".js-confirm");
  // The move itself has succeeded, but the popup must stay until the storage has been loaded
  // again.
  expect(open().at(-1)).toBe("business/move-item-to-user-popup");
  // The new storage lacks good 1, the one that sorted last.
  answer.say({ body: { ...storage, storage: goods.slice(1) } });
  await everythingOpened();
  expect(open().at(-1)).toBe("business/storage");
  expect(typesOf(".js-storage-item")).toEqual(["3", "2"]);
});

// The first case also expects the currency code to be gone from the scripted text. The others have
// no next level to buy, so nothing may be sent.
it.each([
  ["the price", {}, "Enlarge it for 500?", ["business.upStorageLevel"]],
  [
    "why that is impossible",
    { next_storage_level: { max_prod: null, confirmation: "It is the largest" } },
    "It is the largest",
    [],
  ],
  ["at least something", { next_storage_level: [] }, "Something went wrong", []],
])("tells %s before a storage grows", async (_, held, told, sent) => {
  const script = { "business.upStorageLevel": [fine] };
  const { actions } = await openStorage({ held, script });
  await tap(".js-expand-storage");
  expect(texts(".js-msg")).toEqual([told]);
  await tap(".js-confirm");
  expect(actions()).toEqual(sent);
});

// An empty storage stops the player only when it is known that there are no lots either; a failed
// request for the lots leaves that open.
it.each([
  ["goods nor lots", { body: { exchanges: [] } }, ["Your storage is empty"], false],
  ["goods but a lot", { body: { exchanges: [{ id: 1 }] } }, [], true],
  ["goods, and nobody knows of lots", { status: 500 }, [], true],
])("offers to sell only where there is something: no %s", async (_, lots, told, opens) => {
  const script = { "tradeCenter.lotsCompany": [lots] };
  const { app } = await openStorage({ held: { storage: [] }, script });
  // Replaced after the storage has opened, so the calls counted come from the tap on selling, and
  // no further screen is started.
  const dialog = vi.spyOn(app.screens, "dialog").mockImplementation(() => {});
  await tap(".js-goto-selling");
  expect(texts(".js-msg")).toEqual(told);
  expect(dialog.mock.calls.length > 0).toBe(opens);
});
