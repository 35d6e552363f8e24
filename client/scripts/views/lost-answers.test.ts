/*
 * Checks what the player meets when an action may have worked but its answer is lost or late. The
 * app runs against a scripted server that leaves actions unanswered unless a test says otherwise.
 * Each test opens a screen, types and taps like a player, and then compares the messages, the text
 * that was kept and the list of actions that were sent. Where the order of events matters, later()
 * holds an answer back until the test says it.
 */
import { expect, it } from "vitest";
import type { App } from "../app";
import { fine, later, type Script } from "../controllers/test-server";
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

/**
 * The script of a test is spread last, so its answers replace the lost ones for the same pointer.
 * The main screen is opened first, so that a dialog has something to lie on. User 5 is also the
 * author of the comments that discussion() makes.
 */
async function start(below: "quests", open: Open, script: Script = {}) {
  const client = await startApp({ ...lost, ...script });
  client.app.userId = 5;
  client.app.screens.main(below);
  open(client.app.screens);
  await everythingOpened();
  return client;
}

/** What was sent may have worked, and the player reads that before anything else. */
async function readWarning() {
  // The comparison is with the whole list, so a second message beside the warning would fail here
  // too.
  expect(texts(".js-msg")).toEqual(["Nobody knows whether this took place"]);
  await tap(".js-ok");
}

const company = { companyId: 7 };
const corporation = { corporationId: 7 };
const shares = { ...corporation, userId: 3, stocksCount: 150 };

// Each row names the action that the big button has to send, and the way to the screen. The
// yacht's new name is tried both in a dialog and on a main screen.
it.each<[string, Open]>([
  ["business.addFundsZd", (to) => to.dialog("business/add-funds", company)],
  ["business.takeFundsZd", (to) => to.dialog("business/withdraw", company)],
  ["business.editCompanyName", (to) => to.dialog("business/rename-company", company)],
  ["business.saveVacancy", (to) => to.dialog("business/recruitment", company)],
  ["cityHall.addFunds", (to) => to.dialog("maria/add-funds", company)],
  ["cityHall.takeFunds", (to) => to.dialog("maria/withdraw", company)],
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
])(
  "keeps what was typed when the answer to %s is lost, and asks before it is sent again",
  async (pointer, open) => {
    const { actions } = await start("quests", open);
    // This is a function because the inputs have to be read afresh after each step; a rendering
    // may have replaced the elements.
    const values = () => (shown("input") as HTMLInputElement[]).map(({ value }) => value);
    for (const field of shown("input") as HTMLInputElement[]) {
      // Setting a value from code raises no event, so the input event is sent by hand, and it
      // bubbles to reach listeners further up.
      field.value = "77";
      field.dispatchEvent(new Event("input", { bubbles: true }));
    }
    await tap(".c-btn--big");
    await readWarning();
    expect(values()).toContain("77");
    // The second tap must only ask. After a cancel the list of actions still has one entry, and
    // only the confirmed tap adds the other.
    await tap(".c-btn--big");
    expect(texts(".c-popup__message")).toEqual(["Do this again, though it may have worked?"]);
    await tap(".js-cancel");
    expect(values()).toContain("77");
    expect(actions()).toEqual([pointer]);
    await tap(".c-btn--big");
    await tap(".js-confirm");
    expect(actions()).toEqual([pointer, pointer]);
  },
);

it.each<[string, Open]>([
  ["business.addFundsZd", (to) => to.dialog("business/add-funds", company)],
  ["cityHall.donate", (to) => to.dialog("maria/donate", { cityId: 7 })],
  ["party.treasure.donate", (to) => to.dialog("parties/donate", { partyId: 7 })],
])("sends %s at once where it differs from the first in the amount", async (pointer, open) => {
  // The first request hangs until answer.say is called, while the next one is answered with fine.
  const answer = later();
  const { app, actions } = await start("quests", () => {}, { [pointer]: [answer.said, fine] });
  const giveAgain = async (amount: string) => {
    app.screens.main("quests");
    open(app.screens);
    await everythingOpened();
    await type(".js-amount", amount);
    await tap(".js-apply");
  };
  await giveAgain("50");
  // An amount of 60 is no repeat of the 50 that is still under way, so it goes without a question
  // and makes two actions.
  await giveAgain("60");
  expect(actions()).toHaveLength(2);
  // This equals the gift that still waits for its answer, so the player is asked, and the cancel
  // leaves the count at two.
  await giveAgain("50");
  expect(texts(".c-popup__message")).toEqual(["Do this again, though it is under way?"]);
  await tap(".js-cancel");
  answer.say(fine);
  await everythingOpened();
  // The first 50 has been answered by now, so the same amount counts as a new gift and goes out as
  // the third action.
  await giveAgain("50");
  expect(actions()).toHaveLength(3);
});

it("sends nothing more when the question is left by a new main screen", async () => {
  const { app, actions } = await start("quests", (to) => to.dialog("news/open-newspaper"));
  await type("input", "Harbour Courier");
  await tap(".js-open");
  await readWarning();
  await tap(".js-open");
  // Opening a main screen while the question stands has to count as a no, and must not leave the
  // page marked as busy either.
  app.screens.main("quests");
  await everythingOpened();
  expect(actions()).toEqual(["news.openNewspaper"]);
  expect(app.page.busy.hidden).toBe(true);
});

/**
 * Builds the reply for a suggestion with one comment for each argument; without arguments the
 * discussion is empty.
 */
const discussion = (...words: string[]) => ({
  body: {
    currentSuggestion: {
      Suggestion: {},
      User: {},
      SuggestionComment: words.map((body) => ({ id: 1, user_id: 5, body, User: {} })),
    },
  },
});

it("keeps a comment in its box until an answer says that it has arrived", async () => {
  await start("quests", (to) => to.dialog("suggestions/suggestion", { suggestionId: 7 }), {
    "suggestions.post": [discussion(), discussion("More bread")],
    "suggestions.addComment": [undefined, fine],
  });
  await type("textarea", "More bread");
  await tap(".js-add-comment");
  await readWarning();
  // The discussion that was fetched again already shows the comment, yet the text stays in the
  // box: only an answer to the sending itself may clear it.
  expect([valueIn("textarea"), texts(".c-comment").length]).toEqual(["More bread", 1]);
  await tap(".js-add-comment");
  await tap(".js-confirm");
  expect(valueIn("textarea")).toBe("");
});

const words = "Three ovens were lit on the quay, and each takes half the flour.";

/**
 * Without an answer nothing is spread, and the creation stays unanswered as in the common script.
 */
async function writeArticle(answer: Script["news.createArticle"]) {
  const client = await start("quests", (to) => to.dialog("news/create-article"), {
    ...(answer && { "news.createArticle": answer }),
  });
  await type("[name=title]", "Bread");
  await type("[name=body]", words);
  await tap(".js-save");
  return client;
}

it("lets go of an article that was left on its way once that has arrived", async () => {
  const answer = later();
  const { app, open } = await writeArticle([answer.said]);
  await tap(".js-back");
  app.screens.dialog("news/create-article");
  await everythingOpened();
  // While the first article is on its way, a reopened form still has its text, since the sending
  // could yet fail.
  expect(valueIn("[name=body]")).toBe(words);
  answer.say(fine);
  await everythingOpened();
  // The arrival empties the form that is open, but doesn't close it.
  expect([valueIn("[name=body]"), open()]).toEqual(["", ["quests", "news/create-article"]]);
});

it("keeps another article that was begun while the first was on its way", async () => {
  const answer = later();
  const { app } = await writeArticle([answer.said]);
  await tap(".js-back");
  app.screens.dialog("news/create-article");
  await everythingOpened();
  // From here on the form holds something other than what was sent, so the late success must not
  // clear it.
  await type("[name=body]", "Another one");
  answer.say(fine);
  await everythingOpened();
  // The form is opened once more to show that the new text was kept beyond the screen where it was
  // typed.
  app.screens.main("news/create-article");
  await everythingOpened();
  expect(valueIn("[name=body]")).toBe("Another one");
});

it("warns of a lost answer where the player is told already that there is no connection", async () => {
  // The first loading of each is answered and the next one hangs, as it would without a
  // connection.
  const { app } = await start("quests", (to) => to.dialog("news/open-newspaper"), {
    quests: [fine, later().said],
    "user.info.short": [fine, later().said],
  });
  app.shortInfo.init();
  await type("input", "Harbour Courier");
  // The click isn't awaited, so the connection error comes up before the outcome of the request is
  // dealt with.
  shown(".js-open")[0]?.click();
  app.showConnectionError();
  await everythingOpened();
  // Nothing that still loads covers the button.
  expect(app.page.busy.hidden).toBe(true);
  await readWarning();
});

it("leaves alone what the player has begun elsewhere meanwhile", async () => {
  const answer = later();
  const { app } = await start("quests", (to) => to.dialog("business/add-funds", company), {
    "business.addFundsZd": [answer.said],
  });
  // The player leaves for another main screen while the request still hangs; the lost answer then
  // has to be told there without touching the new input.
  shown(".js-apply")[0]?.click();
  app.screens.main("business/create-corporation");
  await everythingOpened();
  await type("[name=name_en]", "Harbour Trust");
  answer.say(undefined);
  await everythingOpened();
  await readWarning();
  expect(valueIn("[name=name_en]")).toBe("Harbour Trust");
});
