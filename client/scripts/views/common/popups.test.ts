import { beforeEach, expect, it, vi } from "vitest";
import type { App } from "../../app";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";
import { precisionCheck } from "./precision-check";

let app: App;
let open: () => string[];
const answer = vi.fn();

beforeEach(async () => {
  ({ app, open } = await startApp());
  // Clears the calls and also the pending promise that the purchase test sets as return value,
  // which would otherwise reach later tests.
  answer.mockReset();
});

const notice = { msg: "Hi", callback: answer };
/**
 * Cancel answers "no" while Ok passes 1, so a mix-up of the two buttons would show.
 */
const question = { msg: "Pay?", callback: answer, backCallback: () => answer("no") };
const offer = { name: "Licence", img: "", price: 5, currency: "zg", callback: answer };
const districts = { collection: [{ id: 3, title: "Docks" }], callback: answer };
/**
 * These records carry their id one level down, in CityValueType, unlike the districts; the dialog
 * must answer with 4 all the same.
 */
const companies = {
  collection: [{ CityValueType: { id: 4 }, title: "Bakery" }],
  callback: answer,
};
const sizes = { values: { s: "Small", m: "Middle" }, selected: "m", callback: answer };

// Each row holds the popup, its options, the button to tap and the arguments expected. Message
// popups call back with none, the confirmation with 1, the pickers with the chosen id.
it.each([
  ["common/info-popup", notice, ".js-ok", []],
  ["common/success-popup", notice, ".js-ok", []],
  ["common/confirmation-popup", question, ".js-confirm", [1]],
  ["common/confirmation-popup", question, ".js-cancel", ["no"]],
  ["common/select-dialog", districts, ".js-select", [3]],
  ["common/select-dialog", companies, ".js-select", [4]],
  ["common/simple-select-dialog", sizes, "[data-id=s]", ["s"]],
] as const)("closes %s and answers once", async (id, options, button, given) => {
  app.screens.modal(id, options);
  await everythingOpened();
  await tap(button);
  expect(answer.mock.calls).toEqual([given]);
  expect(open()).toEqual(["login"]);
});

it("says so where there is nothing to choose from", async () => {
  app.screens.dialog("common/select-dialog", { collection: [], callback: answer });
  await everythingOpened();
  expect(texts(".c-stand-in__title")).toEqual(["There is nothing to choose from"]);
});

it("leaves common/select-dialog-cb to whoever opened it, and answers once", async () => {
  app.screens.dialog("common/select-dialog-cb", districts);
  await everythingOpened();
  await tap(".js-select");
  expect(answer.mock.calls).toEqual([[3]]);
  // Unlike common/select-dialog, this one only locks itself and stays open after the choice.
  expect(open()).toEqual(["login", "common/select-dialog-cb"]);
});

it("keeps an offer open, and its button busy, until the purchase has ended", async () => {
  let end = () => {};
  answer.mockReturnValue(
    new Promise<void>((resolve) => {
      // Hands the resolver out, so that the test decides when the purchase ends.
      end = resolve;
    }),
  );
  app.screens.modal("common/buy-popup", offer);
  await everythingOpened();
  await tap(".js-buy");
  expect(shown(".c-btn--loading.js-buy")).toHaveLength(1);
  expect(app.page.busy.hidden).toBe(true);
  end();
  await everythingOpened();
  expect(answer.mock.calls).toEqual([[1]]);
  expect(open()).toEqual(["login"]);
});

// The last column counts answers: the back key equals the button on a message, but on a question
// it runs neither callback, and in a picker it chooses nothing.
it.each([
  ["common/info-popup", notice, 1],
  ["common/confirmation-popup", question, 0],
  ["common/simple-select-dialog", sizes, 0],
] as const)("leaves %s by the phone's back key", async (id, options, answers) => {
  app.screens.modal(id, options);
  await everythingOpened();
  app.screens.current?.jsBack();
  expect(answer).toHaveBeenCalledTimes(answers);
  expect(open()).toEqual(["login"]);
});

it("leaves a picker without a choice by a tap beside its rows", async () => {
  app.screens.modal("common/simple-select-dialog", sizes);
  await everythingOpened();
  await tap(".c-popup");
  expect(answer).not.toHaveBeenCalled();
  expect(open()).toEqual(["login"]);
});

it("lets a thousand values be gone through by keyboard", async () => {
  // The keys run from 0 to 1000, so a row's id is also its position, and the expected ids below
  // can be read as steps.
  const values = Object.fromEntries([...Array(1001).keys()].map((value) => [value, `${value}`]));
  app.screens.modal("common/simple-select-dialog", { values, selected: 300, callback: answer });
  await everythingOpened();
  const focused = () => (document.activeElement as HTMLElement).dataset.id;
  expect(focused()).toBe("300");
  // The rows are added over several frames, so their number has to be polled for.
  await expect.poll(() => shown(".js-custom-select")).toHaveLength(1001);
  // The steps build on each other: PageUp goes ten rows back, from 301 to 291, and ArrowDown stays
  // on the last row. Digits typed in a row add up, 7 and then 5 giving 75, while "x" matches
  // nothing and leaves the focus alone.
  for (const [key, id] of [
    ["ArrowDown", "301"],
    ["PageUp", "291"],
    ["End", "1000"],
    ["ArrowDown", "1000"],
    ["7", "7"],
    ["5", "75"],
    ["x", "75"],
    ["Home", "0"],
  ] as const) {
    // It must bubble, because the key handler is bound to the list and not to the row in focus.
    document.activeElement?.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true }));
    expect(focused()).toBe(id);
  }
});

it("leaves the screen below as locked as the answer has made it", async () => {
  const callback = () => app.screens.current?.lockUI();
  app.screens.modal("common/confirmation-popup", { msg: "Pay?", callback });
  await everythingOpened();
  await tap(".js-confirm");
  // Closing unlocks the screen below, so the popup has to close before the callback runs; the
  // other way round this lock would be lost.
  expect(app.screens.current?.lockedUI).toBe(true);
});

it("leaves with the message the three screens that led to it", async () => {
  // These three and the popup make the four steps back that doubleBack takes.
  for (const id of ["login/policy", "login/rules", "login/password-recovery"] as const)
    app.screens.dialog(id);
  app.screens.modal("common/double-back-popup", { msg: "Purchase is set on voting" });
  await everythingOpened();
  await tap(".js-double-back");
  expect(open()).toEqual(["login"]);
});

// A comma counts as a decimal sign, so "1,5" passes, while "1,500" has three decimals and fails.
// 0.1 + 0.2 fails because its sum is 0.30000000000000004.
it.each([
  ["12.34", true],
  ["12.", true],
  [".5", true],
  ["", true],
  [12.5, true],
  ["12.345", false],
  ["-1", false],
  ["1,5", true],
  ["1,500", false],
  [Number.NaN, false],
  [1e-7, false],
  [0.1 + 0.2, false],
])("takes %j for whole cents: %s", (price, isInCents) => {
  const showMessage = vi.fn();
  expect(precisionCheck(price, { showMessage })).toBe(isInCents);
  expect(showMessage).toHaveBeenCalledTimes(isInCents ? 0 : 1);
});
