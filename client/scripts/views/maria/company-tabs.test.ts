/*
 * Checks the warehouse and the employees tab of a city's company, each opened directly as a dialog
 * by `openTab`. The warehouse tests follow goods and room from a tap to the reloaded screen, with
 * replies listed in the order in which the server gives them. The employees test checks which
 * controls the tab offers.
 */
import { expect, it } from "vitest";
import { fine, refusal, type Script } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const companyId = 5;
/**
 * The owner's name becomes the key that holds the quantity, since the two warehouses differ in
 * just that key.
 */
const good = (id: number, quantity: number, owner: string) => ({
  ItemType: { id, name: `T${id}`, category_id: id },
  [owner]: { quantity },
});

/**
 * The weights run against the order of the goods: type 2 weighs 1 and type 1 weighs 2, so type 2
 * has to come first.
 */
const held = {
  storage: [good(1, 4, "CompanyItem"), good(2, 1, "CompanyItem")],
  storageLevel: { prod_load: 5, max_prod: 500 },
  next_storage_level: { max_prod: 1500, confirmation: "Enlarge it?" },
  categorySortWeight: { 1: 2, 2: 1 },
};
const ofCity = {
  storage: [good(3, 1, "CityItem"), good(4, 9, "CityItem")],
  categorySortWeight: { 3: 2, 4: 1 },
};

async function openTab(tab: "employees" | "company-storage", script: Script = {}) {
  const client = await startApp({
    "business.companyInfo": [{ body: { company: { id: companyId, manager_id: 2 } } }],
    "business.company.effects": [fine],
    "business.storage": [{ body: held }],
    "cityHall.storage": [{ body: ofCity }],
    "cityHall.storage.itemInfo": [fine],
    "business.itemInfo": [fine],
    ...script,
  });
  client.app.screens.dialog(`maria/${tab}`, { companyId });
  await everythingOpened();
  return client;
}

const typesOf = (hook: string) => shown(hook).map(({ dataset }) => dataset.itemtypeId);

it("shows what the company has beside what the city has for it, each in its own order", async () => {
  await openTab("company-storage");
  expect(texts(".c-title")).toEqual(["Company warehouse", "City hall warehouse"]);
  expect([typesOf(".js-storage-item"), texts(".js-storage-item")]).toEqual([
    ["2", "1"],
    ["1", "4"],
  ]);
  // Type 4 leads by its lower weight. A single piece has no number on this side, while the
  // company's side above does print its 1.
  expect([typesOf(".js-inventory-item"), texts(".js-inventory-item")]).toEqual([
    ["4", "3"],
    ["9", ""],
  ]);
});

it.each([
  ["the company", ".js-inventory-item", "business.moveItemsFromCityToCompany"],
  ["the city", ".js-storage-item", "business.moveItemsToCity"],
] as const)("moves goods to %s, and shows where they are", async (_, hook, request) => {
  const script = { [request]: [refusal("No room"), fine] };
  const { actions, sent } = await openTab("company-storage", script);
  // The first round is refused and tells why; the second succeeds without a message.
  for (const told of [["No room"], []]) {
    await tap(hook);
    await tap(".js-confirm");
    expect(texts(".js-msg")).toEqual(told);
    await tap(".js-ok");
  }
  expect(actions()).toEqual([request, request]);
  // Looks only at what followed the last move: both warehouses must load again, in whatever order
  // and among whatever else.
  const after = sent.slice(sent.lastIndexOf(request));
  expect(after).toEqual(expect.arrayContaining(["business.storage", "cityHall.storage"]));
});

it("shows the new room of a larger warehouse", async () => {
  const larger = { ...held, storageLevel: { prod_load: 5, max_prod: 1500 } };
  await openTab("company-storage", {
    "business.storage": [{ body: held }, { body: larger }],
    "cityHall.company.upStorageLevel": [fine],
  });
  await tap(".js-expand-storage");
  await tap(".js-confirm");
  expect(texts(".js-msg")).toEqual(["Warehouse increased"]);
  await tap(".js-ok");
  expect(texts(".c-progress")).toEqual(["5 / 1500"]);
});

it("sells only what the company itself has", async () => {
  // The city's warehouse keeps its goods here, so the message proves that they do not count as the
  // company's.
  const script = {
    "business.storage": [{ body: { ...held, storage: [] } }, { body: held }],
    "tradeCenter.companyItemsToSell": [fine],
  };
  const { app, open } = await openTab("company-storage", script);
  await tap(".js-goto-selling");
  expect(texts(".js-msg")).toEqual(["Your storage is empty"]);
  await tap(".js-ok");
  // The second reply, which has goods, is fetched only by this reload.
  app.screens.current?.invalidateCacheAndReload();
  await everythingOpened();
  await tap(".js-goto-selling");
  expect(open().at(-1)).toBe("trade-center/sell-item-company");
});

// The number is how many links to foreign workers are expected.
it.each([
  [true, 1],
  [false, 0],
])("hires abroad only where the city allows it: %s", async (isAllowed, ways) => {
  const employment = { salary: 7, level: 1 };
  const info = { employment, foreign_employees_is_enabled: isAllowed, manager: { user_id: 2 } };
  // The first letter after the point is a Cyrillic one, so the name has to be copied rather than
  // typed, or it will not match the request.
  await openTab("employees", { "business.сompanyWorkersInfo": [{ body: info }] });
  expect(shown(".js-goto-foreign-workers")).toHaveLength(ways);
  // The manager cannot be changed from here, even though the reply names one.
  expect(shown(".js-goto-change-manager")).toEqual([]);
  expect(texts(".c-row__value")).toContain("7.00");
});
