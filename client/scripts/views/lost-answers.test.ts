import { expect, it } from "vitest";
import type { App } from "../app";
import { fine, later, type Said, type Script } from "../controllers/test-server";
import { descriptions } from "../requests";
import { isAction } from "../requests/contract";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../test-app";

type Open = (screens: App["screens"]) => void;

/** Whatever the player does may take place, and no answer to it arrives. */
const lost: Script = Object.fromEntries(
  Object.entries(descriptions).map(([pointer, request]) => [
    pointer,
    [isAction(request) ? undefined : fine],
  ]),
);

async function start(below: "quests" | "mayor-election", open: Open, script: Script = {}) {
  const client = await startApp({ ...lost, ...script });
  client.app.userId = 5;
  client.app.screens.main(below);
  open(client.app.screens);
  await everythingOpened();
  return client;
}

/** What was sent may have worked, and the player reads that before anything else. */
async function readWarning() {
  expect(texts(".js-msg")).toEqual(["Nobody knows whether this took place"]);
  await tap(".js-ok");
}

const company = { companyId: 7 };
const corporation = { corporationId: 7 };
const shares = { ...corporation, userId: 3, stocksCount: 150 };

it.each<[string, Open]>([
  ["business.addFundsZd", (to) => to.dialog("business/add-funds", company)],
  ["business.takeFundsZd", (to) => to.dialog("business/withdraw", company)],
  ["business.editCompanyName", (to) => to.dialog("business/rename-company", company)],
  ["business.saveVacancy", (to) => to.dialog("business/recruitment", company)],
  ["cityHall.addFunds", (to) => to.dialog("maria/add-funds", company)],
  ["cityHall.takeFunds", (to) => to.dialog("maria/withdraw", company)],
  ["cityHall.donate", (to) => to.dialog("maria/donate", { cityId: 7 })],
  ["party.treasure.donate", (to) => to.dialog("parties/donate", { partyId: 7 })],
  ["business.corporationInvestZd", (to) => to.dialog("business/corp-invest", corporation)],
  ["business.createCorporation", (to) => to.dialog("business/create-corporation")],
  ["business.proposeCorpRename", (to) => to.dialog("business/initiative-rename", corporation)],
  ["business.proposeEmmision", (to) => to.dialog("business/initiative-emission", corporation)],
  ["business.proposeStocksBuyout", (to) => to.dialog("business/initiative-stocks-buyout", shares)],
  ["news.openNewspaper", (to) => to.dialog("news/open-newspaper")],
  ["user.changeEmail", (to) => to.dialog("settings/email")],
  ["user.changeUsername", (to) => to.dialog("settings/nickname")],
  ["port.ship.rename", (to) => to.dialog("port/rename-yacht")],
  ["port.ship.rename", (to) => to.main("port/rename-yacht")],
])("leaves no form filled in when the answer to %s is lost", async (pointer, open) => {
  const { actions } = await start("quests", open);
  const values = () => (shown("input") as HTMLInputElement[]).map(({ value }) => value);
  for (const field of shown("input") as HTMLInputElement[]) {
    field.value = "77";
    field.dispatchEvent(new Event("input", { bubbles: true }));
  }
  expect(values()).toContain("77");
  await tap(".c-btn--big");
  expect(actions()).toEqual([pointer]);
  await readWarning();
  expect(values()).not.toContain("77");
});

const election = (isCandidate: boolean): Said<"cityHall.mayorElection.info"> => ({
  body: { status: "participate", isCandidate, price: 500, user: { User: {} }, currentLevel: 9 },
});

it("lets nobody pay twice for standing for mayor", async () => {
  const { open } = await start("mayor-election", (to) => to.dialog("mayor-election/add"), {
    "cityHall.mayorElection.info": [election(false), election(true)],
  });
  await tap(".js-add-candidate");
  await readWarning();
  expect(open()).toEqual(["mayor-election"]);
  expect(shown(".js-goto-dialog")).toEqual([]);
});

const discussion = (...words: string[]) => ({
  body: {
    currentSuggestion: {
      Suggestion: {},
      User: {},
      SuggestionComment: words.map((body) => ({ id: 1, user_id: 5, body, User: {} })),
    },
  },
});

it.each([
  ["has not arrived", discussion(), "More bread"],
  ["has arrived", discussion("More bread"), ""],
])("keeps a comment in its box where it %s", async (_, post, left) => {
  await start("quests", (to) => to.dialog("suggestions/suggestion", { suggestionId: 7 }), {
    "suggestions.post": [discussion(), post],
  });
  await type("textarea", "More bread");
  await tap(".js-add-comment");
  await readWarning();
  expect(valueIn("textarea")).toBe(left);
});

const words = "Three ovens were lit on the quay, and each takes half the flour.";

/** Where players write at length, what else the game server has of the same name, and what they type. */
const forms: readonly [
  string,
  Open,
  (words: string) => Script,
  Readonly<Record<string, string>>,
][] = [
  [
    "an article",
    (to) => to.dialog("news/create-article"),
    (parsed_body) => ({
      "news.userNewspaper": [
        { body: { newspaperPosts: [{ NewspaperPost: { id: 3, title: "Bread" } }] } },
      ],
      "news.post": [{ body: { NewspaperPost: { parsed_body: `<p>${parsed_body}</p>` } } }],
    }),
    { "[name=title]": "Bread", "[name=body]": words },
  ],
  [
    "a suggestion",
    (to) => to.dialog("suggestions/create-suggestion"),
    (description) => ({
      "suggestions.mySuggestions": [
        { body: { suggestions: [{ Suggestion: { id: 3, title: "Bread" } }] } },
      ],
      "suggestions.post": [{ body: { currentSuggestion: { Suggestion: { description } } } }],
    }),
    { "[name=title]": "Bread", "[name=description]": words },
  ],
  [
    "a bill",
    (to) => to.dialog("maria/new-bill"),
    (short_description) => ({
      "cityHall.billList": [
        { body: { bills: [{ CityValueType: { id: 0, description: "Tax" }, CityValue: {} }] } },
      ],
      "cityHall.bills": [
        { body: { bills: { initiative: [{ id: 3, description: "Tax ", value: 2.5 }] } } },
      ],
      "cityHall.initiative": [{ body: { Bill: { user_id: 5, short_description } } }],
    }),
    { ".js-new-value": "2,5", ".js-description": "Three ovens were lit" },
  ],
];

it.each(forms)(
  "lets go of %s where it has arrived, and only there",
  async (_, open, known, typed) => {
    const last = Object.values(typed).at(-1) ?? "";
    for (const [written, left] of [
      ["Two ovens were lit", "form"],
      [last, "list"],
    ] as const) {
      const client = await start("quests", open, known(written));
      for (const [field, text] of Object.entries(typed)) await type(field, text);
      await tap(".c-btn--big");
      await readWarning();
      const isOpen = client.open().length > 1;
      expect(isOpen ? "form" : "list").toBe(left);
      if (isOpen) expect(Object.keys(typed).map(valueIn)).toEqual(Object.values(typed));
    }
  },
);

it("begins a new article where the one that was left on its way has arrived", async () => {
  const answer = later();
  const { app } = await start("quests", (to) => to.dialog("news/create-article"), {
    ...forms[0]?.[2](words),
    "news.createArticle": [answer.said],
  });
  await type("[name=title]", "Bread");
  await type("[name=body]", words);
  shown(".js-save")[0]?.click();
  app.screens.main("quests");
  await everythingOpened();
  app.screens.dialog("news/create-article");
  await everythingOpened();
  expect(valueIn("[name=body]")).toBe("");
  await type("[name=body]", "Another one");
  answer.say(fine);
  await everythingOpened();
  app.screens.main("news/create-article");
  await everythingOpened();
  expect(valueIn("[name=body]")).toBe("Another one");
});

it("warns of a lost answer where the player is told already that there is no connection", async () => {
  const { app, open } = await start("quests", (to) => to.dialog("news/open-newspaper"), {
    quests: [fine, later().said],
    "user.info.short": [fine, later().said],
  });
  app.shortInfo.init();
  await type("input", "Harbour Courier");
  shown(".js-open")[0]?.click();
  app.showConnectionError();
  await everythingOpened();
  // Nothing that still loads covers the button.
  expect(app.page.busy.hidden).toBe(true);
  await readWarning();
  expect(open()).toEqual(["quests"]);
});

it("leaves alone what the player has begun elsewhere meanwhile", async () => {
  const answer = later();
  const { app } = await start("quests", (to) => to.dialog("business/add-funds", company), {
    "business.addFundsZd": [answer.said],
  });
  shown(".js-apply")[0]?.click();
  app.screens.main("business/create-corporation");
  await everythingOpened();
  await type("[name=name_en]", "Harbour Trust");
  answer.say(undefined);
  await everythingOpened();
  await readWarning();
  expect(valueIn("[name=name_en]")).toBe("Harbour Trust");
});
