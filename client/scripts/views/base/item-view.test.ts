/*
 * Tests `QMItemView` within a whole app that runs against scripted answers. Small screens are
 * defined here and added to the app's table of screens, some of them made to throw at a certain
 * point. A test opens one by its id, waits until everything has opened, taps buttons by their hook
 * classes and then looks at the page, the stack of open screens and the actions sent. What the
 * handlers do is noted in the shared mock `done`.
 */
import { html } from "lit-html";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { fine, later, refusal } from "../../controllers/test-server";
import { type ScreenId, screens } from "../../screens";
import { button } from "../../templates/parts/button";
import { to } from "../../templates/parts/links";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";
import { load } from "./data-map";
import { QMItemView } from "./item-view";
import type { EventMap } from "./taps";

const done = vi.fn();

/**
 * The plain screen of most tests: it loads one reply, draws its company name and offers four
 * buttons. No handler belongs to `js-rest` here; a derived class brings one.
 */
class Workplace extends QMItemView {
  override title = "Workplace";
  override readonly data = load({ job: "work.current" });
  override get events(): EventMap {
    return { "click js-work": this.work, "click js-look": () => done("looked") };
  }

  protected template() {
    return html`
      <p class="name">${this.loaded.job.company_name}</p>
      ${["js-work", "js-look", "js-rest"].map((hook) => button({ hook, text: hook }))}
      ${button({ hook: "js-goto-dialog", data: to("quests/quest", { questId: 7 }), text: "Quest" })}
    `;
  }

  async work() {
    // `done` gets whatever `send` resolves to: the reply, or undefined when the player declines to
    // send the action again.
    done(await this.send("work.work", { energy: 10, companyId: 1 }));
  }
}

/** Like the other one, but with a rest and with work of its own kind. */
class Office extends Workplace {
  override title = "Office";
  override readonly data = load({ job: "work.current", info: "user.info.profession" });
  /**
   * Names only what differs. `js-look` is meant to replace the inherited handler, and `js-rest` is
   * new.
   */
  override get events(): EventMap {
    return { "click js-look": () => done("looked out"), "click js-rest": () => done("rested") };
  }
}

/**
 * Throws once the replies are in and doesn't call the inherited method, so it stands for a fault
 * between loading and drawing.
 */
class Faulty extends Workplace {
  protected override onDataLoaded() {
    throw new Error("The server has sent something odd");
  }
}

/**
 * Throws while drawing, but only for the status "ODD", so that a second answer can put things
 * right.
 */
class Choosy extends QMItemView {
  override title = "City hall";
  override readonly data = load({ role: "user.status" });

  protected template() {
    const { userStatus } = this.loaded.role;
    if (userStatus === "ODD") throw new Error("The server has sent something odd");
    return html`<p class="name">${userStatus}</p>`;
  }
}

/** Fails before it draws. */
class Hasty extends Choosy {
  /**
   * Calls the template before the inherited method runs, so the same odd reply fails one step
   * earlier than in the parent class.
   */
  protected override onDataLoaded() {
    this.template();
    super.onDataLoaded();
  }
}

/**
 * Loads nothing, so its drawing is the one thing that can fail.
 */
class FaultyPopup extends QMItemView {
  protected template(): never {
    throw new Error("There is nothing to draw");
  }
}

/**
 * The ids of the test screens are not in the `ScreenId` type, hence the cast.
 */
const open = (id: string) => id as ScreenId;
// Adds to the table that the app itself uses, with the class under `default` as a module would
// export it.
Object.assign(screens, {
  workplace: { default: Workplace },
  office: { default: Office },
  faulty: { default: Faulty },
  choosy: { default: Choosy },
  hasty: { default: Hasty },
  "faulty-popup": { default: FaultyPopup },
});

const job = { body: { worker: true, company_name: "Old Mill" } };

// `done` is shared by the tests, so its calls must be forgotten between them. The console is
// silenced because several tests cause errors on purpose.
beforeEach(() => {
  done.mockClear();
  vi.spyOn(console, "error").mockImplementation(() => {});
});

it("shows the shapes of what is on its way, and holds nobody back", async () => {
  const answer = later<"work.current">();
  const { app } = await startApp({ "work.current": [answer.said] });
  app.screens.main(open("workplace"));
  await everythingOpened();
  expect(shown(".c-bone")).not.toEqual([]);
  // The placeholders show, yet the busy sign stays hidden, so the player can still use the page
  // while the reply is due.
  expect(app.page.busy.hidden).toBe(true);
  answer.say(job);
  await everythingOpened();
  expect(shown(".c-bone")).toEqual([]);
  expect(texts(".name")).toEqual(["Old Mill"]);
});

// The texts after the trouble are the buttons expected, in their order. Only a refusal with a
// reason offers "Menu" besides "Try again".
it.each([
  ["leads on from what the server refuses", refusal("You have no job"), "Menu", "Try again"],
  ["tries again what has failed", { status: 500 }, "Try again"],
  ["tries again what was refused without a reason", { body: { error: 1 } }, "Try again"],
])("%s", async (_, trouble, ...ways) => {
  // The trouble is used up by the first load, so trying again gets the job.
  const { app } = await startApp({ "work.current": [trouble, job] });
  app.screens.main(open("workplace"));
  await everythingOpened();
  expect(texts(".c-stand-in button")).toEqual(ways);
  await tap(".js-load-again");
  expect(texts(".name")).toEqual(["Old Mill"]);
});

// The odd reply arrived properly and could be served from the cache, where trying again would fail
// the same way for good. "MAYOR" shows only if the server is asked a second time.
it.each(["choosy", "hasty"])("asks the server again for what can't be drawn: %s", async (id) => {
  const replies = [{ body: { userStatus: "ODD" } }, { body: { userStatus: "MAYOR" } }];
  const { app } = await startApp({ "user.status": replies });
  app.screens.main(open(id));
  await everythingOpened();
  await tap(".js-load-again");
  expect(texts(".name")).toEqual(["MAYOR"]);
});

it("hears what it is derived from, and first its own", async () => {
  const { app } = await startApp({ "work.current": [job], "user.info.profession": [fine] });
  app.screens.main(open("office"));
  await everythingOpened();
  for (const hook of ["js-look", "js-rest"]) shown(`.${hook}`)[0]?.click();
  // A single call for `js-look` shows that the derived handler runs instead of the inherited one,
  // not in addition to it.
  expect(done.mock.calls).toEqual([["looked out"], ["rested"]]);
});

it("opens a screen with the options of the link, once", async () => {
  const { app, open: stack } = await startApp({ "work.current": [job], "quests.info": [fine] });
  app.screens.main(open("workplace"));
  await everythingOpened();
  await tap(".js-goto-dialog");
  // The quest stands on the stack once, so a single tap has not been handled twice.
  expect(stack()).toEqual(["workplace", "quests/quest"]);
  expect(app.screens.current?.options).toEqual({ questId: 7 });
});

it("says that a place which it doesn't know is still to come", async () => {
  const { app, open: stack } = await startApp({ "work.current": [job] });
  app.screens.main(open("workplace"));
  // No screen is registered under this id, and the popup with a message opens in its place.
  app.screens.dialog(open("new-place"));
  await everythingOpened();
  expect(stack()).toEqual(["workplace", "common/info-popup"]);
});

it("brings about what was sent, though the player has left the screen", async () => {
  const { app } = await startApp({
    "work.current": [job],
    "work.work": [{ body: { short_work_report: { salary: 12 } } }],
  });
  app.screens.main(open("workplace"));
  await everythingOpened();
  shown(".js-work")[0]?.click();
  // Nothing is awaited between the click and this line, so the screen is left while the action
  // still has no answer.
  app.screens.main("login");
  await everythingOpened();
  expect(done.mock.calls).toMatchObject([[{ short_work_report: { salary: 12 } }]]);
});

// The last column is the stack once the player has gone on: a faulty main screen stays where it
// is, while a faulty popup is gone and leaves the screen below.
it.each([
  ["what follows a load", "main", "faulty", ["faulty"]],
  ["the drawing of a popup", "modal", "faulty-popup", ["workplace"]],
] as const)("tells of a fault in %s, and the player can go on", async (_, kind, id, left) => {
  const { app, open: stack } = await startApp({ "work.current": [job] });
  app.screens.main(open("workplace"));
  await everythingOpened();
  app.screens[kind](open(id));
  await everythingOpened();
  expect(texts("p").concat(shown(".js-load-again").map(() => "again"))).toContain(
    "Something went wrong",
  );
  // Only the popup's fault is told in a popup of its own, which has to be closed first.
  if (kind === "modal") await tap(".js-ok");
  expect(stack()).toEqual(left);
  expect(app.page.busy.hidden).toBe(true);
});

it("ends the lock that a callback has left behind when it failed", async () => {
  const { app } = await startApp({ "work.current": [job] });
  app.screens.main(open("workplace"));
  await everythingOpened();
  const callback = async () => {
    // Locks the screen and then fails without unlocking it, so something else must end the lock.
    app.screens.current?.lockUI();
    await Promise.reject(new Error("fault"));
  };
  app.screens.modal("common/confirmation-popup", { msg: "Pay?", callback });
  await everythingOpened();
  await tap(".js-confirm");
  expect(texts(".js-msg")).toEqual(["Something went wrong"]);
  await tap(".js-ok");
  // A locked screen would ignore this tap, so the call of `done` proves that the lock has ended.
  await tap(".js-look");
  expect(done).toHaveBeenCalledWith("looked");
});

it.each([
  ["has merely grown old", false],
  ["has changed", true],
])("loads what %s for a player who comes back, who waits: %s", async (_, hasChanged) => {
  // The third answer is held back, so that the page can be examined while the load after coming
  // back is under way.
  const answer = later<"work.current">();
  const { app } = await startApp({ "work.current": [job, job, answer.said] });
  app.screens.main(open("workplace"));
  await everythingOpened();
  app.screens.dialog(open("workplace"));
  await everythingOpened();
  if (hasChanged) app.server.invalidateCache("work.current");
  await tap(".js-back");
  // Replies that are merely old may be used while newer ones load, so the busy sign stays hidden.
  // After a change the player has to wait, and it shows.
  expect(app.page.busy.hidden).toBe(!hasChanged);
  answer.say({ body: { worker: true, company_name: "New Mill" } });
  await everythingOpened();
  expect(texts(".name")).toEqual(["New Mill"]);
});

it("shows what the server has after an action of unknown outcome", async () => {
  // An answer of undefined means that the server could not be reached. The second job differs from
  // the first, so its name on the page shows that the screen has loaded anew.
  const { app } = await startApp({
    "work.current": [job, { body: { worker: true, company_name: "New Mill" } }],
    "work.work": [undefined],
  });
  app.screens.main(open("workplace"));
  await everythingOpened();
  await tap(".js-work");
  expect(texts(".js-msg")).toEqual(["Nobody knows whether this took place"]);
  await tap(".js-ok");
  expect(texts(".name")).toEqual(["New Mill"]);
  // The screen must hear taps again after the failed action.
  await tap(".js-look");
  expect(done).toHaveBeenCalledWith("looked");
});

it("tells once that the connection has broken, though nothing loads after the action either", async () => {
  const { app, open: stack } = await startApp({
    "work.current": [job, undefined],
    "work.work": [undefined],
  });
  app.screens.main(open("workplace"));
  await everythingOpened();
  await tap(".js-work");
  // Both the action and the load after it fail, yet only one popup stands on the stack, and its
  // message is the one about the action.
  expect(stack()).toEqual(["workplace", "common/connection-error-popup"]);
  expect(texts(".js-msg")).toEqual(["Nobody knows whether this took place"]);
});

it("shows for a moment on the tapped button that it worked, unless that is about something else by then", async () => {
  const { app } = await startApp({ "work.current": [job], "work.work": [fine] });
  app.screens.main(open("workplace"));
  await everythingOpened();
  // One boolean for each button in the order drawn: work, look, rest, quest.
  const signs = () => shown(".c-btn").map((one) => one.querySelector(".c-btn__done") !== null);
  // Replaces only the two timeout functions, so the test decides when the mark's time is up.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  await tap(".js-work");
  expect(signs()).toEqual([true, false, false, false]);
  vi.advanceTimersByTime(2000);
  expect(signs()).toEqual([false, false, false, false]);
  await tap(".js-work");
  // With another id the button stands for something else, so the next render drops the mark
  // although no time has passed.
  for (const button of shown(".js-work")) button.dataset.id = "2";
  app.screens.current?.render();
  expect(signs()).toEqual([false, false, false, false]);
});

it("lets the player leave while an action has no answer, and asks before it begins once more", async () => {
  const answer = later<"work.work">();
  const {
    app,
    actions,
    open: stack,
  } = await startApp({
    "work.current": [job],
    "work.work": [answer.said, fine],
    quests: [fine],
  });
  app.screens.main("quests");
  // Opens a new workplace dialog above the quests each time, so what the second one knows of the
  // action can't come from the first one's own state.
  const start = async () => {
    app.screens.dialog(open("workplace"));
    await everythingOpened();
    await tap(".js-work");
  };
  await start();
  await tap(".js-look");
  // While the action waits, other hooks of the screen are held back; only the way back is open.
  expect(done).not.toHaveBeenCalled();
  await tap(".js-back");
  expect(stack()).toEqual(["quests"]);
  await start();
  expect(texts(".c-popup__message")).toEqual(["Do this again, though it is under way?"]);
  await tap(".js-cancel");
  // Cancelling sends nothing, so the list still holds the first action alone.
  expect(actions()).toEqual(["work.work"]);
  answer.say({ body: { short_work_report: { salary: 12 } } });
  await everythingOpened();
  // The undefined is from the cancelled second try. The report comes after it and belongs to the
  // first try, whose screen has long been closed.
  expect(done.mock.calls).toMatchObject([[undefined], [{ short_work_report: { salary: 12 } }]]);
  await tap(".js-work");
  // Once the answer is in, the action is no longer under way, so the tap sends it without a
  // question.
  expect(actions()).toEqual(["work.work", "work.work"]);
});

it("sends an action once, however long its answer takes", async () => {
  // This answer never comes, so only the passing of time can end the wait.
  const { app, actions } = await startApp({ "work.current": [job], "work.work": [later().said] });
  app.screens.main(open("workplace"));
  await everythingOpened();
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  await tap(".js-work");
  vi.advanceTimersByTime(50_000);
  // After 50 seconds the action still counts as under way, and a second tap must not send it
  // again.
  await tap(".js-work");
  expect(actions()).toEqual(["work.work"]);
  // That makes 60 seconds in all, by which time the wait is given up and the outcome is called
  // unknown.
  vi.advanceTimersByTime(10_000);
  await everythingOpened();
  expect(texts(".js-msg")).toEqual(["Nobody knows whether this took place"]);
});
