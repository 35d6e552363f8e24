/*
 * Runs the employees tab in a started app against scripted server replies and checks what the
 * player sees and what gets sent. A shared helper opens the tab for company 3 with the given staff
 * info. The cases cover the price of an expansion, the confirmation before buying, the tab without
 * any staff info, and the way to the choice of a manager.
 */
import { expect, it } from "vitest";
import { fine, type Part, refusal, type Script } from "../../controllers/test-server";
import type { WorkersInfo } from "../../requests/replies/staff";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

/**
 * The numbers are picked for what the rows show: 5 employees and 2 foreign ones make 7 of 10
 * places, and a salary of 12.5 is displayed as 12.50.
 */
const workers = {
  manager: { user_id: 9, avatar: "2", username: "Ida" },
  employees: 5,
  foreign_employees: 2,
  employees_possible: 10,
  employment: { salary: 12.5, level: 2, is_hiring: true },
  expansion: { additional_workplaces: 5, currency: "zd", price: 12000, old_price: 15000 },
};

async function openEmployees(info: Part<WorkersInfo>, script: Script = {}) {
  // The caller's script is spread last, so it can add replies or replace the ones given here.
  const client = await startApp({
    "business.companyInfo": [{ body: { company: { id: 3, name: "Mill", manager_id: 9 } } }],
    "business.company.effects": [{ body: { effects: [] } }],
    "business.сompanyWorkersInfo": [{ body: info }],
    ...script,
  });
  client.app.screens.dialog("business/employees", { companyId: 3 });
  await everythingOpened();
  return client;
}

it.each([
  ["", {}, "12 000"],
  [" beside what it was", { has_discount: true }, "15 000 12 000"],
])("tells the whole price of more workplaces%s", async (_, discount, price) => {
  // The discount flag goes inside the expansion. Both runs carry the old price of 15000, but it is
  // shown only when the flag is set.
  await openEmployees({ ...workers, expansion: { ...workers.expansion, ...discount } });
  expect(texts(".c-price")).toEqual([price]);
  expect(texts(".c-row__value")).toEqual(expect.arrayContaining(["7 from 10", "12.50"]));
});

it("buys workplaces only once the player has agreed, and says what came of it", async () => {
  // The replies are used up in order, the refusal first and then the success, which is the order
  // of messages the loop below expects.
  const { actions } = await openEmployees(workers, {
    "business.upLevel": [refusal("Too dear"), fine],
  });
  await tap(".js-up-level");
  await tap(".js-cancel");
  // Cancelling must leave no trace on the server, so no action may have been sent by now.
  expect(actions()).toEqual([]);
  for (const told of ["Too dear", "Settings saved"]) {
    await tap(".js-up-level");
    await tap(".js-confirm");
    expect(texts(".js-msg")).toEqual([told]);
    await tap(".js-ok");
  }
});

it("leads to the terms where the server has nothing to tell of the staff", async () => {
  const script = { "business.companyForeignWorkersMaxSalary": [fine] };
  const { open } = await openEmployees({}, script);
  expect(shown(".js-up-level")).toEqual([]);
  await tap(".js-goto-recruitment");
  expect(open().at(-1)).toBe("business/recruitment");
});

it("replaces the tab with the search for a manager", async () => {
  const { open } = await openEmployees(workers);
  await tap(".js-goto-change-manager");
  // The employees tab is gone from the open screens, while the login screen beneath it remains.
  expect(open()).toEqual(["login", "business/change-manager"]);
});
