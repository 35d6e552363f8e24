/*
 * Plays the screens of a corporation's company against scripted replies: moving goods, moving
 * money and appointing a manager. Each test opens a dialog, taps through it as a player would, and
 * then compares the requests sent and the messages or screens that are left.
 */
import { expect, it } from "vitest";
import { fine, type Script } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts, type } from "../../test-app";

const companyId = 5;
/**
 * The owner becomes the key that holds the quantity: good(4, 2, 9, "CorporationItem") has its 9
 * under CorporationItem, where the storage screen looks for the warehouse's goods.
 */
const good = (id: number, category_id: number, quantity: number, owner: string) => ({
  ItemType: { id, name: `T${id}`, category_id },
  [owner]: { quantity },
});

/**
 * Both tabs need the company and its effects; a test adds only what its own tab asks for.
 */
async function openTab(tab: "employees" | "storage", script: Script) {
  const client = await startApp({
    "business.companyInfo": [{ body: { company: { id: companyId, manager_id: 2 } } }],
    "business.company.effects": [fine],
    ...script,
  });
  client.app.screens.dialog(`corporative_companies/${tab}`, { companyId });
  await everythingOpened();
  return client;
}

/**
 * Data attributes are read as strings, hence "2" and not 2 in the expectations.
 */
const typesOf = (hook: string) => shown(hook).map(({ dataset }) => dataset.itemtypeId);

it("moves goods between the company and its corporation", async () => {
  const { actions } = await openTab("storage", {
    "business.storage": [
      {
        body: {
          storage: [good(1, 1, 4, "CompanyItem"), good(2, 2, 1, "CompanyItem")],
          categorySortWeight: { 1: 2, 2: 1 },
        },
      },
    ],
    "business.corporationStorage.byCompany": [
      {
        body: {
          storage: [good(3, 1, 1, "CorporationItem"), good(4, 2, 9, "CorporationItem")],
          categorySortWeight: { 1: 1, 2: 2 },
        },
      },
    ],
    "tradeCenter.lotsCompany": [fine],
    "corporation.itemInfo": [fine],
    "business.itemInfo": [fine],
    "business.moveItemsFromCorporation": [fine],
    "business.moveItemsToCorporation": [fine],
  });
  // The lighter category comes first: category 2 weighs 1 here, so type 2 stands before type 1,
  // against the order of the reply.
  expect([typesOf(".js-storage-item"), texts(".js-storage-item")]).toEqual([
    ["2", "1"],
    ["1", "4"],
  ]);
  // The warehouse has weights of its own, which put category 1 first. A single piece shows no
  // number here, though it does among the company's goods.
  expect([typesOf(".js-inventory-item"), texts(".js-inventory-item")]).toEqual([
    ["3", "4"],
    ["", "9"],
  ]);
  // The warehouse's item is tapped first, so the move out of the corporation must also be the
  // first request.
  for (const hook of [".js-inventory-item", ".js-storage-item"]) {
    await tap(hook);
    await tap(".js-confirm");
  }
  expect(actions()).toEqual([
    "business.moveItemsFromCorporation",
    "business.moveItemsToCorporation",
  ]);
});

// Paying in is expected to end without a message, taking out with one.
it.each([
  ["add-funds", "business.corporative_company.addFundsZd", []],
  ["withdraw", "business.corporative_company.takeFundsZd", ["COMPANIES_COMPANY_FUNDS_TRANSFERED"]],
] as const)("moves the corporation's money: %s", async (form, request, told) => {
  const { app, actions } = await startApp({ [request]: [fine] });
  app.screens.dialog(`corporative_companies/${form}`, { companyId });
  await everythingOpened();
  await type(".js-amount", "50");
  await tap(".js-apply");
  expect([actions(), texts(".js-msg")]).toEqual([[request], told]);
});

// The search must show up in everything sent, but the list of actions holds the appointment alone.
it("finds a manager among those who may be one, and comes back to the staff", async () => {
  const { actions, open, sent } = await openTab("employees", {
    "business.сompanyWorkersInfo": [
      { body: { manager: { user_id: 2, username: "Ida" }, employment: { level: 1 } } },
    ],
    "business.corporative_company.searchManager": [
      { body: { users: [{ User: { id: 9, username: "Salma", createCompanyAccess: true } }] } },
    ],
    "business.corporative_company.setManager": [fine],
  });
  await tap(".js-goto-change-manager");
  // An empty name is enough to start the search.
  await type(".js-name", "");
  expect(sent).toContain("business.corporative_company.searchManager");
  await tap(".js-set-manager");
  await tap(".js-confirm");
  expect(actions()).toEqual(["business.corporative_company.setManager"]);
  expect(texts(".js-msg")).toEqual(["Appointed new manager"]);
  // The dialog for choosing has closed by itself: the staff screen is back, with the success popup
  // on top.
  expect(open()).toEqual(["login", "corporative_companies/employees", "common/success-popup"]);
});
