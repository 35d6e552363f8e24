/*
 * Runs the whole app against a scripted server and follows the tutorial through the page itself. A
 * test usually puts a family and step number into the store with `save`, lets `openHome` start the
 * app and the tutorial, then waits with `comes` for a step and taps its overlay. The script gives
 * each call its answers in order, where `undefined` is an answer that gets lost and `refusal` one
 * in which the server says no. Progress lives in the store, so `save` has to run before
 * `openHome`, and `saved` reads back what the tutorial made of it.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { ScreensController } from "../controllers/screens";
import { type Answer, fine, type Part, refusal, type Script } from "../controllers/test-server";
import { isAllowed } from "../controllers/tutorial";
import { pause } from "../platform/pause";
import { store } from "../platform/store";
import type { QuestCard, QuestList } from "../requests/quests";
import type { GangFight } from "../requests/replies/military";
import { everythingOpened, startApp, texts } from "../test-app";

/**
 * Both `openHome` and the default of `save` use this id, so saved progress counts as this player's
 * own unless a test names another.
 */
const player = 7;

/**
 * The title repeats the cid, so a test can tell from the titles on the page which quests are
 * drawn.
 */
const card = (id: number, cid: string): QuestCard => ({
  Quest: { id, cid, title: cid, npc_id: 0, period_type: 0 },
  conditions: [],
});
/**
 * The default list offers both, though only the card of `job` remains on the page while the
 * tutorial leads to it.
 */
const [chat, job] = [card(1, "first_words"), card(2, "tutorial_job")];

/**
 * Lists that are passed in replace the default as a whole: `list({})` holds no new quests at all,
 * neither `chat` nor `job`.
 */
const list = (lists: Partial<QuestList> = { newQuests: [chat, job] }): Answer<"quests"> => ({
  body: { npcs: {}, ...lists },
});

const words = { description: "" };
/**
 * Describes `job` whichever quest is asked for. Tests about another quest, or one already taken,
 * spread this and change `Quest` or `taken`.
 */
const info = {
  quest: {
    Quest: job.Quest,
    QuestDescription: { intro: words, task: words },
    QuestPrize: { startPrizes: [], finishPrizes: [] },
    conditions: [],
    completion: false,
    taken: false,
  },
  npcs: {},
};

/** The home screen of a player who is to be taught. */
async function openHome(script: Script = {}) {
  // The test's own script is spread last, so a call named there loses its default answers
  // altogether; the two lists are not joined.
  const started = await startApp({
    quests: [list()],
    "quests.info": [{ body: info }],
    "user.notification_badges": [fine],
    "user.take_tutorial": [fine],
    "quests.check_completed": [fine],
    ...script,
  });
  const { app } = started;
  // The id has to be set before the tutorial starts, since progress saved under another id is not
  // resumed.
  app.userId = player;
  app.menu.init();
  app.shortInfo.init();
  app.screens.main("quests");
  // The quest screen settles first, so the tutorial starts over a finished screen and not in the
  // middle of its opening.
  await everythingOpened();
  await app.tutorial.start();
  return started;
}

/**
 * The number is the tutorial's own count within a family and need not match the number in a step's
 * id: `gangfight` 7 is resumed at `fight-completed`.
 */
const save = (family: string, step: number, user = player) => {
  store.set("tutorial_active_tutorial", family);
  store.set("tutorial_step", step);
  store.set("tutorial_user_id", user);
};
/**
 * Gives the pair in the order in which `save` takes it; after a skip both are undefined.
 */
const saved = () => [store.get("tutorial_active_tutorial"), store.get("tutorial_step")];

/** The step that stands before the player, if one does. */
const step = () => document.querySelector("#js-modal-container:not(.is-hidden) .o-click-area")?.id;
/**
 * Steps arrive some time after the tap or reply that causes them, hence the polling. With
 * `undefined` it waits until no step stands, and passes at once if none stands yet.
 */
const comes = (id: string | undefined) => expect.poll(step).toBe(id);

/**
 * Taps the first match and does nothing when there is none, so wait for the step with `comes`
 * before tapping.
 */
const tapOverlay = (selector: string) =>
  document.querySelector<HTMLElement>(`#js-modal-container ${selector}`)?.click();

/** Reads what she says before the tap that goes on. */
async function read(id: string) {
  await comes(id);
  // A tap that follows too quickly upon new words is not counted for them, so the pause lets that
  // time go by.
  await pause(600);
  tapOverlay(".o-click-area");
}

// iOS teaches only where `ios_tutor` is on, and `mobile_tutor: false` still overrules that.
// Android and the browser teach unless their flag is false, and a platform that is not known never
// does, whatever the flags say.
it.each([
  ["ios", {}, false],
  ["ios", { ios_tutor: true }, true],
  ["ios", { ios_tutor: true, mobile_tutor: false }, false],
  ["android", {}, true],
  ["android", { mobile_tutor: false }, false],
  ["browser", {}, true],
  ["browser", { browser_tutor: false }, false],
  ["windows phone", { browser_tutor: true }, false],
])("on %s, with %j, teaches: %s", (platform, flags, isTaught) => {
  expect(isAllowed(flags, platform)).toBe(isTaught);
});

// A row holds the saved family, number and player, then the step and screen to expect. `quest` 2
// goes back to `quests-1` on the quest list, while `tutorial_job` 2 is resumed just where it was.
it.each([
  ["quest", 1, player, "tutor/quests/quests-1", "quests"],
  ["quest", 2, player, "tutor/quests/quests-1", "quests"],
  ["tutorial_job", 2, player, "tutor/job-tutor/job-2", "quests"],
  // Steps of which nothing is known begin anew, and so do those of another player.
  ["tutorial_job", 7, player, "tutor/job-tutor/job-1", "quests"],
  ["fishing", 1, player, "tutor", "tutor-blank-start"],
  ["tutorial_job", 2, 8, "tutor", "tutor-blank-start"],
])("goes on from %s %i of player %i with %s", async (family, number, user, id, screen) => {
  save(family, number, user);
  const { app } = await openHome();
  await comes(id);
  await expect.poll(() => app.screens.current?.id).toBe(screen);
});

it("leaves a player alone whom the server does not want taught", async () => {
  // `openHome` awaits the start of the tutorial, so the refusal has already been dealt with when
  // the next line looks.
  const { app } = await openHome({ "user.take_tutorial": [refusal()] });
  expect(app.tutorial.isActive()).toBe(false);
  expect(step()).toBeUndefined();
  // The popups of whoever is not taught look as ever.
  const isLit = () => document.querySelector(".o-tutor")?.matches(".is-under-way");
  // Without an `.o-tutor` element `isLit` gives undefined, not false. The poll therefore also
  // waits for the element to be there.
  await expect.poll(() => isLit()).toBe(false);
});

// The first `takeQuest` is refused and the second succeeds, so `quests-2` has to be passed twice
// before the next family begins.
it("leads over the real screens, makes way for popups, and goes back where a tap was in vain", async () => {
  save("quest", 1);
  const { app, actions } = await openHome({ "quests.takeQuest": [refusal("Not now"), fine] });
  await comes("tutor/quests/quests-1");
  const cards = () =>
    [...document.querySelectorAll<HTMLElement>(".js-quest-info")].map(
      ({ dataset }) => dataset.questCid,
    );
  // The server's list also offers `first_words`, but the tutorial leaves only the quest that it
  // leads to.
  expect(cards()).toEqual(["tutorial_job"]);

  app.screens.modal("common/info-popup", { msg: "Hello" });
  // Any popup hides the step, and closing it brings the same step back without progress being
  // lost.
  await comes(undefined);
  app.screens.close();
  await comes("tutor/quests/quests-1");

  // Pressing the real card is as good as tapping the area that lies over it.
  document.querySelector<HTMLElement>(".js-quest-info")?.click();
  await comes("tutor/quests/quests-2");
  tapOverlay(".js-next-screen");
  // The second tap comes before the answer to the first and must not send the quest again; the
  // count of two `takeQuest` calls further down relies on this.
  tapOverlay(".js-next-screen");
  await everythingOpened();
  expect(app.screens.current?.id).toBe("common/info-popup");
  // The refusal has opened a popup, so no step stands, and the saved number is still 2 because
  // nothing was achieved.
  expect([step(), saved()]).toEqual([undefined, ["quest", 2]]);

  app.screens.close();
  await comes("tutor/quests/quests-2");
  tapOverlay(".js-next-screen");
  await comes("tutor/job-tutor/job-1");
  // One call was refused and one succeeded. A third would mean that the double tap had got
  // through.
  expect(actions().filter((name) => name === "quests.takeQuest")).toHaveLength(2);
  // The step stands before the screen below it has drawn what it loads anew.
  await expect.poll(() => cards()).toEqual(["tutorial_job"]);
  expect(saved()).toEqual(["tutorial_job", 1]);
});

it.each([
  ["is taken", { npcQuestsInProgress: [job] }, "tutor/job-tutor/job-1"],
  ["is over", {}, "tutor/job-tutor/job-1"],
])("goes on from a quest that %s by now", async (_, lists, next) => {
  save("quest", 1);
  // The first list still offers the quest, so `quests-1` can come. The second is what a later load
  // finds: the quest in progress, or in no list at all. Either way `quests-2` is passed over.
  const { app } = await openHome({
    quests: [list(), list(lists)],
    "quests.info": [{ body: { ...info, quest: { ...info.quest, taken: true } } }],
  });
  await comes("tutor/quests/quests-1");
  tapOverlay(".js-next-screen");
  await comes(next);
  expect(app.screens.current?.id).toBe("quests");
});

it("lets newcomers choose any vacancy, and sends them to the job that a lost answer has told them of", async () => {
  save("tutorial_job", 4);
  const vacancy = (id: number) => ({
    Company: { id, name: "Old Mill", company_type_id: 1 },
    CompanyVacancy: { id, company_id: id, level: 1, salary: 12 },
    ProfessionType: { name: "Baker" },
  });
  // Called without an argument it describes a player without a job; with one, a player who already
  // works at that company.
  const vacancies = (CompanyWorker?: { id: number; company_id: number }) => ({
    body: {
      professionOptions: { 1: "Baker" },
      companyTypes: { 1: "Bakery" },
      vacancies: [vacancy(3), vacancy(4), vacancy(5)],
      userWork: { CompanyWorker },
    },
  });
  // The calls with two answers tell of no job at first and of company 4 afterwards. The reply to
  // `accept` is lost in between, so only these later answers can reveal that the player was hired.
  const { app } = await openHome({
    quests: [list({ npcQuestsInProgress: [job] })],
    "work.vacancies": [{ body: { professionOptions: { 1: "Baker" } } }],
    "work.vacancies.forProfession": [vacancies(), vacancies({ id: 4, company_id: 4 })],
    "work.vacancies.accept": [undefined],
    "work.current": [fine, { body: { worker: true, company_id: 4, actual_salary: { 10: 12 } } }],
    "user.info.profession": [{ body: { user: { User: { energy: 100 }, UserProfession: [] } } }],
  });
  await comes("tutor/job-tutor/job-4");
  tapOverlay(".js-next-screen");
  await comes("tutor/job-tutor/job-5");
  // Each of the three vacancies gets its own area to tap, so the choice is free.
  expect(document.querySelectorAll(".js-next-screen")).toHaveLength(3);

  tapOverlay(".js-next-screen[data-nth='1']");
  await expect.poll(() => app.screens.current?.id).toBe("common/connection-error-popup");
  app.screens.close();
  await comes("tutor/job-tutor/job-6");
  expect([app.screens.current?.id, saved()]).toEqual(["job", ["tutorial_job", 5]]);
});

/**
 * Takes one number of wins per rank. `level(1, 2)` makes 1 + 2 = 3 wins, which is where the
 * tutorial stops asking for fights.
 */
const level = (...wins: number[]) => ({
  wins,
  availableRank: 2,
  winsUnlock: [0, 1],
  ranks: [{}, {}],
});

const fights = card(4, "tutorial_gangfight");
const fight = (reply: Part<GangFight>) => ({
  body: { clone: {}, enemies: [], result: {}, ...reply },
});
/**
 * Each number in `wins` becomes one reply to the list of gangs, and each outcome one reply to a
 * fight, both in the order given.
 */
const openGangs = (wins: readonly number[], ...outcomes: readonly Answer<"military.pve.fight">[]) =>
  openHome({
    quests: [list({ npcQuestsInProgress: [fights] })],
    "military.info": [{ body: { level: 9 } }],
    "military.pve.gangs": wins.map((won) => ({
      body: { bands: [{ id: 7 }], progress: [level(won)] },
    })),
    "military.pve.fight": outcomes,
  });
const tapStep = async (id: string) => {
  await comes(`tutor/fight-tutor/${id}`);
  tapOverlay(".js-next-screen");
  // Lets whatever the tap has opened settle, so the caller can look at the screen or close it
  // straight away.
  await everythingOpened();
};

it("lets newcomers fight until they have won three times, and never again", async () => {
  save("gangfight", 4);
  const { app } = await openGangs(
    [0],
    fight({ userWin: false }),
    fight({ userWin: true, progress: [level(1, 1)] }),
    fight({ userWin: true, progress: [level(1, 2)] }),
  );
  // The tap on `fight-5` loses, which brings `fight-repeat`. The next tap makes 1 + 1 = 2 wins, so
  // it comes once more, and the third makes 1 + 2 = 3, so `fight-log` follows.
  for (const id of ["fight-5", "fight-repeat", "fight-repeat"]) await tapStep(id);
  await comes("tutor/fight-tutor/fight-log");
  app.screens.closeCurrentModals();
  await comes("tutor/fight-tutor/fight-completed");
});

it("takes the fights for won where nobody has learnt of the last", async () => {
  save("gangfight", 4);
  // The gangs first report 2 wins, so one more fight is asked for. Its answer is lost, and the
  // next report of 3 wins shows that it was won.
  const { app } = await openGangs([2, 3], undefined);
  await tapStep("fight-5");
  await expect.poll(() => app.screens.current?.id).toBe("common/connection-error-popup");
  app.screens.close();
  await comes("tutor/fight-tutor/fight-completed");
  expect(saved()).toEqual(["gangfight", 7]);
});

it("shows that there is something to wait for until a quest is known to be done", async () => {
  save("gangfight", 7);
  // The clock starts here, before the app does, and holds back the second list of quests for three
  // seconds. Until then the tutorial can't know that the quest is complete.
  const late = pause(3000).then(() => ({ body: { npcs: {}, completedQuests: [fights] } }));
  const { app } = await openHome({
    quests: [list({ npcQuestsInProgress: [fights] }), late],
    "military.info": [{ body: { level: 9 } }],
    "military.pve.gangs": [{ body: { bands: [{ id: 7 }], progress: [level(3)] } }],
  });
  await expect.poll(() => app.screens.current?.id).toBe("military-base/gangs");
  await everythingOpened();
  await tapStep("fight-completed");
  expect(app.page.busy.hidden).toBe(false);
  // The list may take three seconds, longer than Vitest polls by default, so this wait needs its
  // own limit.
  await expect.poll(step, { timeout: 5000 }).toBe("tutor/fight-tutor/quests-fight-move");
  expect(app.page.busy.hidden).toBe(true);
});

it("leaves newcomers alone who can't do what she asks for", async () => {
  save("gangfight", 4);
  const { app } = await openGangs([0], refusal("You can hardly stand"));
  // The string only gives three rounds. After the first two refusals `fight-5` has to return,
  // since the next round waits for it; after the third it must stay away.
  for (const _ of "123") {
    await tapStep("fight-5");
    await expect.poll(() => app.screens.current?.type).toBe("modal");
    app.screens.close();
  }
  // Proving that no step comes takes time: a check made at once would pass even if one were about
  // to appear.
  await pause(1500);
  expect(step()).toBeUndefined();
});

it("takes Enter for a tap, wherever the focus is left, and keeps it from the page below", async () => {
  await openHome();
  const enter = (selector: string) => {
    // Only a cancelable event can report `defaultPrevented`, which tells here whether the tutorial
    // kept the key from the page.
    const press = new KeyboardEvent("keydown", { key: "Enter", bubbles: true, cancelable: true });
    document.querySelector(selector)?.dispatchEvent(press);
    return press.defaultPrevented;
  };
  await comes("tutor");
  await pause(600);
  expect(enter(".js-current-screen .js-back")).toBe(true);
  await comes("tutor/entrance/entrance-2");
  // What the step points at hears the key itself.
  expect(enter(".js-current-screen .js-back")).toBe(false);
  // Away from the target, Enter is again held back from the page and goes on to the next step.
  expect(enter(".js-current-screen")).toBe(true);
  await comes("tutor/entrance/entrance-3");
});

it("keeps hasty taps from the page while the next step is on its way, but no longer", async () => {
  save("quest", 1);
  // A promise that never settles keeps `takeQuest` under way for good, so only the passing of time
  // can free the page.
  const never = new Promise<undefined>(() => {});
  await openHome({ "quests.takeQuest": [never] });
  // `step` is undefined both when the overlay is hidden and when it merely has no area to tap.
  // This looks at the container itself, to tell a blocked page from a free one.
  const isFree = () => document.querySelector("#js-modal-container.is-hidden") !== null;
  await comes("tutor/quests/quests-1");
  tapOverlay(".js-next-screen");
  await comes("tutor/quests/quests-2");
  tapOverlay(".js-next-screen");
  await comes(undefined);
  expect(isFree()).toBe(false);
  await expect.poll(() => isFree()).toBe(true);
});

it("ends after many taps beside the target, if the player wants that", async () => {
  save("quest", 1);
  const { app } = await openHome();
  await comes("tutor/quests/quests-1");
  // The taps follow one another without a break, and only then does it wait for what they may have
  // opened.
  const taps = async (count: number) => {
    for (let times = 0; times < count; times += 1) tapOverlay(".o-click-area");
    await everythingOpened();
  };
  const words = () => document.querySelector(".c-tutor p")?.textContent;
  const said = words();
  await taps(7);
  expect(app.screens.current?.id).toBe("quests");
  // Makes sure that there are words at all; otherwise the next line could compare undefined with
  // undefined and pass.
  expect(said).toBeTruthy();
  expect(words()).toBe(said);
  // Seven taps change nothing and the eighth asks. After a cancel a single tap is enough to ask
  // again, so the count does not start from zero.
  await taps(1);
  expect(app.screens.current?.id).toBe("common/confirmation-popup");
  document.querySelector<HTMLElement>(".js-cancel")?.click();
  await comes("tutor/quests/quests-1");
  await taps(1);
  document.querySelector<HTMLElement>(".js-confirm")?.click();
  await comes("tutor/skip");
  expect([app.tutorial.isActive(), store.get("tutorial_skipped"), saved()]).toEqual([
    false,
    "1",
    [undefined, undefined],
  ]);
  await read("tutor/skip");
  await comes(undefined);
});

it.each([
  ["back to the lots after a refusal", refusal("Not enough money"), [], "trade-center-6"],
  ["on where the answer got lost", undefined, [349], "trade-center-11"],
])("leads whoever buys a weapon %s", async (_, answer, owned, next) => {
  save("tradecenter", 4);
  const lot = { id: 7, number: 1, price: "9", currency: "dadizuro", seller: "Rosa", user_id: 5 };
  // With no types owned the inventory is empty. With type 349 in it, the tutorial takes the
  // purchase for done although its answer never came.
  const itemsArray = owned.map((type) => ({ UserItem: { id: 1, item_type_id: type } }));
  const { app } = await openHome({
    quests: [list({ npcQuestsInProgress: [card(3, "tutorial_tradecenter")] })],
    inventory: [{ body: { storage: { itemsArray } } }],
    "tradeCenter.itemGroups": [{ body: { categories: { Arms: { closeRangeWeapon: "Arms" } } } }],
    "tradeCenter.businessGroups": [{ body: { categories: {} } }],
    "tradeCenter.lotsList": [
      { body: { exchanges: [{ id: 2, lots: { dadizuro: { min_price: "9", count: 1 } } }] } },
    ],
    "tradeCenter.lotsOffer": [{ body: { item_info: { name: "Axe" }, offers: [lot] } }],
    "tradeCenter.buyLot": [answer],
  });
  for (const number of [4, 5, 6, 7]) {
    await comes(`tutor/trade/trade-center-${number}`);
    tapOverlay(".js-next-screen");
  }
  // A refusal and a lost answer open different popups, and the pattern accepts either.
  await expect.poll(() => app.screens.current?.id).toMatch(/(info|error)-popup/);
  app.screens.close();
  await comes(`tutor/trade/${next}`);
});

// An injury outweighs low health: with both, `injury-6` comes. Low health alone gives `injury-7`,
// and only a player with neither reaches `injury-8`.
it.each([
  [3, { traumas: { 8: { msg: "Ankle" } }, low_hp: true }, "injury-6"],
  [4, { traumas: { 8: { msg: "Ankle" } } }, "injury-6"],
  [4, { low_hp: true }, "injury-7"],
  [4, {}, "injury-8"],
])("calls nobody healthy before all is healed: saved step %i, %j", async (number, User, next) => {
  save("trauma", number);
  await openHome({
    quests: [list({ completedQuests: [card(5, "tutorial_trauma")] })],
    "hospital.service": [refusal("The doctor is out"), { body: { User } }],
  });
  await comes(`tutor/${next}`);
});

// A row holds its name, the saved progress, the quest lists, further answers and the step to
// expect. For example, `tutorial_job` 4 with a `work.current` that names company 4 leads to
// `job-6`, past the choice of a vacancy.
it.each([
  [
    "is hired",
    ["tutorial_job", 4],
    { npcQuestsInProgress: [job] },
    { "work.current": [{ body: { worker: true, company_id: 4, actual_salary: { 10: 12 } } }] },
    "job-tutor/job-6",
  ],
  ["has worked", ["tutorial_job", 6], { completedQuests: [job] }, {}, "job-tutor/job-9"],
  [
    "has bought a weapon",
    ["tradecenter", 6],
    { npcQuestsInProgress: [card(3, "tutorial_tradecenter")] },
    { inventory: [{ body: { storage: { itemsArray: [{ UserItem: { item_type_id: 349 } }] } } }] },
    "trade/trade-center-11",
  ],
  [
    "has won the last fight",
    ["gangfight", 6],
    { completedQuests: [fights] },
    { "military.pve.gangs": [{ body: { bands: [{ id: 7 }], progress: [level(3)] } }] },
    "fight-tutor/fight-completed",
  ],
  [
    "has taken the training",
    ["tutorial_training", 1],
    { npcQuestsInProgress: [card(3, "tutorial_training")] },
    {},
    "sport-tutor/sport-4",
  ],
  [
    "has opened the lucky bag",
    ["useRandom", 3],
    {},
    { inventory: [{ body: { storage: { itemsArray: [] } } }] },
    "fight-tutor/item-use-popup-next2",
  ],
] as const)("leads on whoever %s and comes back before hearing of it", async (...row) => {
  const [, [family, number], lists, script, next] = row;
  save(family, number);
  // The row's script is spread last, so the row for the hired player replaces the plain
  // `work.current` given here.
  await openHome({
    quests: [list(lists)],
    "user.info.profession": [{ body: { user: { User: { energy: 100 }, UserProfession: [] } } }],
    "work.current": [fine],
    "military.info": [{ body: { level: 9 } }],
    ...script,
  });
  await comes(`tutor/${next}`);
});

it("counts a second quick tap for the words that it was meant for", async () => {
  save("initial", 2);
  await openHome();
  await comes("tutor/entrance/entrance-3");
  await pause(600);
  // The first tap goes on from `entrance-3` to `entrance-4`. The second follows at once and must
  // not carry the player past words that nobody has had time to read.
  for (const _ of "12") {
    tapOverlay(".o-click-area");
    await everythingOpened();
  }
  expect(step()).toBe("tutor/entrance/entrance-4");
  await read("tutor/entrance/entrance-4");
  await comes("tutor/entrance/entrance-5");
});

it("goes on after a question that another screen has closed", async () => {
  save("quest", 1);
  const { app, sent } = await openHome();
  await comes("tutor/quests/quests-1");
  tapOverlay(".js-next-screen");
  await comes("tutor/quests/quests-2");
  for (const _ of "12345678") tapOverlay(".o-click-area");
  await everythingOpened();
  const asked = sent.length;
  // While the question stands the tutorial has to wait, so no further call may be sent in this
  // time.
  await pause(1500);
  expect(app.screens.current?.id).toBe("common/confirmation-popup");
  expect(sent).toHaveLength(asked);
  // Closes the question without a yes or a no; that counts as neither, and the tutorial resumes on
  // the quest list.
  app.screens.main("quests");
  await comes("tutor/quests/quests-1");
});

it("brings a player back to her words who was left on another screen", async () => {
  save("final", 1);
  const { app } = await openHome({ "news.latest": [fine] });
  await comes("tutor/final-tutor/final-1");
  app.screens.main("quests");
  // The step has to be seen to leave first, or the next line could pass on the one that was
  // already there.
  await comes(undefined);
  await comes("tutor/final-tutor/final-1");
  expect(app.screens.current?.id).toBe("news/latest");
});

it("leads on where the vacancies are refused", async () => {
  save("tutorial_job", 4);
  await openHome({
    quests: [list({ npcQuestsInProgress: [job] })],
    "work.current": [fine],
    "work.vacancies": [{ body: { professionOptions: { 1: "Baker" } } }],
    "work.vacancies.forProfession": [refusal("Come back later")],
  });
  // The second 4 is what matters: the tap on `job-5` finds no vacancies and leads back to `job-4`,
  // not to a standstill.
  for (const number of [4, 5, 4]) {
    await comes(`tutor/job-tutor/job-${number}`);
    tapOverlay(".js-next-screen");
  }
});

it("leaves nothing of itself on the screens below when the player skips it", async () => {
  save("tutorial_tradecenter", 1);
  const trade = card(3, "tutorial_tradecenter");
  const { app } = await openHome({
    quests: [list({ newQuests: [chat, trade] })],
    "quests.info": [{ body: { ...info, quest: { ...info.quest, Quest: trade.Quest } } }],
  });
  await comes("tutor/quests/quests-3");
  // What is here already opens at once, before the next step.
  await app.screens.classOf("quests/quest");
  tapOverlay(".js-next-screen");
  await comes("tutor/quests/quests-4");
  tapOverlay(".js-skip-tutor");
  await everythingOpened();
  document.querySelector<HTMLElement>(".js-confirm")?.click();
  await read("tutor/skip");
  await comes(undefined);
  app.screens.back();
  // Both quests are listed again, so the tutorial's narrowing of the list to its own card has
  // ended too.
  expect(texts(".js-quest-info .c-row__title")).toEqual(["first_words", "tutorial_tradecenter"]);
  expect(document.querySelector(".c-skip-tutor-btn")).toBeNull();
});

it("leaves nobody on the empty screen below its welcome", async () => {
  const { app } = await openHome();
  await read("tutor");
  await comes("tutor/entrance/entrance-2");
  expect(app.screens.fullScreen?.id).toBe("tutor-blank-start");
  for (const _ of "12345678") tapOverlay(".o-click-area");
  await everythingOpened();
  document.querySelector<HTMLElement>(".js-confirm")?.click();
  await comes("tutor/skip");
  // The empty screen has already given way to the quests while her last words still stand above
  // it.
  expect(app.screens.fullScreen?.id).toBe("quests");
  expect(step()).toBe("tutor/skip");
});

it("comes to newcomers whose connection is away just when her script arrives", async () => {
  const noConnection = new Error("There is no connection");
  // The spy sits on the prototype because the controller is only created inside `openHome`. It
  // fails a single call, after which the real method answers again.
  vi.spyOn(ScreensController.prototype, "classOf").mockRejectedValueOnce(noConnection);
  onTestFinished(() => void vi.restoreAllMocks());
  await openHome();
  await comes("tutor");
  // Where she points at nothing, the whole screen scrolls.
  document.querySelector(".o-tutor")?.dispatchEvent(new WheelEvent("wheel", { deltaY: 90 }));
  const content = document.querySelector(".js-current-screen .c-content-wrapper");
  expect(content?.scrollTop).toBe(90);
});

it("loads the screen anew that has failed below her", async () => {
  save("news", 1);
  const { app } = await openHome({ quests: [undefined, list()] });
  // The first load of the quests is lost, and what that left on top has to be closed before the
  // screen can load again.
  app.screens.close();
  await comes("tutor/news/news-1");
});
