/*
 * Starts the app on raw replies and compares the texts that reach the screen. Each row names a way
 * to a screen, the replies that differ from the defaults, a selector and the texts expected there.
 * The rows share the fixtures below and run through one test body.
 */
import { expect, it } from "vitest";
import type { App } from "../app";
import { fine, type Script } from "../controllers/test-server";
import { everythingOpened, startApp } from "../test-app";

/**
 * Runs of white space, line breaks of a template among them, count as one space, so a row can give
 * its text as a single line.
 */
const texts = (selector: string) =>
  [...document.querySelectorAll(selector)].map(({ textContent }) =>
    textContent?.replace(/\s+/g, " ").trim(),
  );

const toQuests = (screens: App["screens"]) => screens.main("quests");
const toJob = (screens: App["screens"]) => screens.main("job");

/**
 * The profession is the string "2" here and the number 2 in `skills`; the company "7" is likewise
 * a number in `vacancies`.
 */
const job = { worker: "1", company_id: "7", profession_type_id: "2", profession_name: "Baker" };
const skills = [{ type_id: 2, level: "3", experience: "5", nextLevelExp: "20" }];
/**
 * The row with counts adds "3", "4" and "5" to these. Its badge must read 12, their sum, where
 * strings put together would give 345.
 */
const badges = { completedQuests: { completed: "0", list: [], npcs: [] } };
/**
 * Companies 7 and 8 offer a post each. The player works for "7", so the row expects a single
 * button to apply.
 */
const vacancies = {
  vacancies: [7, 8].map((id) => ({
    Company: { id, name: `Bakery ${id}`, company_type_id: "1" },
    CompanyVacancy: { id: 10 + id, company_id: id, level: "1", salary: "12.50" },
    ProfessionType: { name: "Baker" },
  })),
};

/** What the game server, written in PHP, sends for nothing, for numbers and for flags. */
it.each<[string, (screens: App["screens"]) => void, Script, string, string[]]>([
  [
    "no party",
    toQuests,
    { "party.list": [{ raw: { memberOfParty: [] } }] },
    "#js-menu .js-goto-main[data-screen-id=parties]",
    ["No Party"],
  ],
  [
    "no post, and counts",
    toQuests,
    {
      "user.notification_badges": [
        {
          raw: {
            ...badges,
            postsCount: "3",
            messagesCount: "4",
            friendshipRequestsCount: "5",
            latestPost: [],
          },
        },
      ],
    },
    "#menu-group-communication .c-badge",
    ["12"],
  ],
  [
    "no quest of the day",
    toQuests,
    { quests: [{ raw: { daily: [], completedQuests: [], npcs: [] } }] },
    ".js-current-screen .c-content-wrapper",
    ["All quests are done New ones come every day"],
  ],
  [
    "no job",
    toJob,
    { "work.current": [{ raw: { worker: "0" } }] },
    ".js-current-screen .c-stand-in button",
    ["Labor exchange"],
  ],
  [
    "the level in a profession",
    toJob,
    { "work.current": [{ raw: job }] },
    ".js-current-screen .c-level strong",
    ["Baker"],
  ],
  [
    "the company where the player works",
    (screens) => screens.dialog("job/vacancies", { professionId: 2 }),
    {
      "work.vacancies.forProfession": [
        { raw: { ...vacancies, userWork: { CompanyWorker: { id: "4", company_id: "7" } } } },
      ],
    },
    ".js-current-screen .js-accept-vacancy",
    ["Apply for a job"],
  ],
])("understands %s", async (_, open, script, selector, read) => {
  // The row's script is spread last, so its reply replaces a default for the same pointer.
  const { app } = await startApp({
    "user.info.short": [fine],
    "user.notification_badges": [{ raw: badges }],
    quests: [fine],
    "user.info.profession": [{ raw: { user: { UserProfession: skills } } }],
    ...script,
  });
  // The first two rows look inside the menu, which is set up before the screen opens.
  app.menu.init();
  open(app.screens);
  await everythingOpened();
  expect(texts(selector)).toEqual(read);
});
