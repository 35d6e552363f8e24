/*
 * Tests the staff screens of a company through the whole client: recruitment terms, the list of
 * employees, hiring migrants and choosing a manager. Each test starts the app with scripted server
 * replies, opens a dialog by its id, waits until everything has loaded, and then acts on the page
 * as a player would. Checks read the page, the requests sent or the screens that are open. Replies
 * made with later stay pending until the test says them, which makes the waiting state visible.
 */
import { expect, it } from "vitest";
import { fine, later, type Part, refusal, type Script } from "../../controllers/test-server";
import type { Workers } from "../../requests/replies/staff";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const options = { companyId: 3 };

/** Types a text and leaves the field. */
function type(selector: string, text: string) {
  const [field] = shown(selector) as HTMLInputElement[];
  if (!field) return;
  field.value = text;
  // Both events are needed: on the recruitment form the first stores the raw text and the second
  // tidies it. They bubble so that listeners further up the page hear them.
  for (const event of ["input", "change"]) field.dispatchEvent(new Event(event, { bubbles: true }));
}

const valueIn = (selector: string) => (shown(selector)[0] as HTMLInputElement | undefined)?.value;

/**
 * Opens the form with the given employment and salaries. The script is spread last, so a test can
 * replace the default replies.
 */
async function openRecruitment(
  employment: Part<Workers["employment"]>,
  salaries: { readonly min_salary?: string; readonly abroad?: string } = {},
  script: Script = {},
) {
  const { min_salary = "50", abroad = "80" } = salaries;
  const client = await startApp({
    "business.сompanyWorkersInfo": [{ body: { employment, min_salary } }],
    "business.companyForeignWorkersMaxSalary": [{ body: { salary: abroad } }],
    ...script,
  });
  client.app.screens.dialog("business/recruitment", options);
  await everythingOpened();
  return client;
}

/**
 * The saved terms that the recruitment tests start from; the expected values below rest on the 85.
 */
const open = { salary: 85, level: 3, is_hiring: true };

it.each([
  [{ min_salary: "50", abroad: "80" }, "80"],
  [{ min_salary: "90", abroad: "80" }, "90"],
])("warns of a salary above what is paid elsewhere: %j", async (salaries, recommended) => {
  await openRecruitment(open, salaries);
  // The offered salary is 85, so a recommended 80 makes it too high and the error must end in 80.
  // A recommended 90 does not, and the hint must end in 90.
  const isTooHigh = Number(recommended) < 85;
  const [advice, other] = [".c-field__error", ".c-field__hint"];
  expect(texts(isTooHigh ? advice : other)[0]).toMatch(new RegExp(`${recommended}$`));
  expect(texts(isTooHigh ? other : advice)).toEqual([]);
});

// A comma followed by one digit reads as a decimal point, but "1,500" is ambiguous and ends as
// "0.00". An empty salary gives "0.00" too, while 0.5 is raised to the least of 1.
it.each([
  [".js-salary", "0.5", "1.00"],
  [".js-salary", "", "0.00"],
  [".js-salary", "12.345", "12.35"],
  [".js-salary", "12,5", "12.50"],
  [".js-salary", "1,500", "0.00"],
  [".js-level", "0", "1"],
  [".js-level", "2.5", "2.5"],
])("makes what is typed into %s sound: %j", async (field, typed, value) => {
  await openRecruitment(open);
  type(field, typed);
  expect(valueIn(field)).toBe(value);
});

it("keeps the terms as they were changed until they are saved", async () => {
  // The first save is refused and the second accepted, so one test covers both keeping and
  // dropping the edits.
  const { app } = await openRecruitment(
    open,
    {},
    {
      "business.saveVacancy": [refusal("Too little"), fine],
    },
  );
  type(".js-salary", "20");
  expect(texts("[role=switch]")).toEqual(["Recruitment open"]);
  shown("[role=switch]")[0]?.click();
  await tap(".js-save-vacancy");
  expect(texts(".js-msg")).toEqual(["Too little"]);
  await tap(".js-ok");
  // Loading again brings back the saved terms, and the unsaved edits must still lie over them.
  app.screens.current?.reload();
  await everythingOpened();
  expect([valueIn(".js-salary"), ...texts("[role=switch]")]).toEqual([
    "20.00",
    "There is no recruitment",
  ]);
  await tap(".js-save-vacancy");
  // The scripted server still answers with 85, so its return shows that the edits were dropped
  // after the save.
  expect(valueIn(".js-salary")).toBe("85.00");
});

it("takes off the list only whom the server lets go, and shows whom it is about to", async () => {
  // Held back so that the row can be seen while its request is under way.
  const answer = later<"business.deleteWorker">();
  // Both workers below get the same id 4, so removing one must not touch the other kind. The name
  // holds markup, which has to appear as plain text.
  const job = { profession_name: "Baker", profession_level: 2, salary: 6.5 };
  const { app } = await startApp({
    "business.сompanyWorkersList": [
      {
        body: {
          employees: 1,
          foreign_employees: 1,
          currentCompany: {
            CompanyWorker: [{ ...job, id: 4, user_id: 9, avatar: "1", username: "<b>Ida</b>" }],
            UserForeignWorker: [{ ...job, id: 4, foreign_worker_type_id: 2 }],
          },
        },
      },
    ],
    "business.deleteWorker": [answer.said],
    "business.deleteForeignWorker": [fine],
  });
  app.screens.dialog("business/employees-list", options);
  await everythingOpened();
  expect(texts(".c-person b")[0]).toBe("<b>Ida</b>");
  await tap(".js-delete-worker");
  // The answer is still pending, so the row has to show that it is busy.
  expect(shown(".worker_4 [aria-busy=true] > .c-loader")).toHaveLength(1);
  answer.say(refusal("She has a contract"));
  await everythingOpened();
  expect(texts(".js-msg")).toEqual(["She has a contract"]);
  await tap(".js-ok");
  await tap(".js-delete-foreign-worker");
  // One of the two rows is left, and the next check tells that it is the worker whom the server
  // refused to let go.
  expect(shown(".worker_4, #foreign_worker_4")).toHaveLength(1);
  expect(shown(".worker_4")).toHaveLength(1);
});

// The number 0 means that there are no slots, while an empty list means that there is room but
// nobody to hire.
it.each([
  ["none at all", 0, "No slots available"],
  ["nobody to hire", [], "Available for hire"],
])("tells %s from a company without room", async (_, available, title) => {
  const { app } = await startApp({
    "business.companyForeignWorkers": [{ raw: { companyId: 3, available } }],
  });
  app.screens.dialog("business/hiring-migrants", options);
  await everythingOpened();
  expect(texts(".c-content-wrapper h2, .c-stand-in__title")).toEqual([title]);
});

it("looks for a manager by three letters or none, and lets only the able be chosen", async () => {
  const found = (id: number, createCompanyAccess: boolean) => ({
    User: { id, username: `P${id}`, createCompanyAccess },
    City: { name: "Lindholm" },
  });
  // The open taken here is the client's function that lists the open screens, and hides the terms
  // of that name above.
  const { app, sent, actions, open } = await startApp({
    "business.searchManager": [
      { body: { users: [found(7, true), found(8, false), found(9, true)], has_next: false } },
    ],
    "business.setManager": [fine],
  });
  app.screens.dialog("business/change-manager", { ...options, managerId: 7 });
  await everythingOpened();
  // Three characters but two letters, so no search may go out yet.
  type(".js-name", "Jo#");
  expect(sent).not.toContain("business.searchManager");
  type(".js-name", "Jon");
  await everythingOpened();
  const buttons = shown(".js-set-manager") as HTMLButtonElement[];
  // Person 7 is the manager already and 8 may not run a company, which leaves 9 to be chosen.
  expect(buttons.map(({ disabled }) => disabled)).toEqual([true, true, false]);
  await tap(".js-set-manager:not([disabled])");
  await tap(".js-confirm");
  expect(actions()).toEqual(["business.setManager"]);
  // After the success both the question and the form are gone.
  expect(open()).toEqual(["login", "common/success-popup"]);
});
