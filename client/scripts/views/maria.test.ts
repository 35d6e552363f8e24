/*
 * Checks the city hall's summary and the donation that starts from it: the tabs by role, the
 * rounding of numbers, and what is shown and fetched again after each outcome. The tests share one
 * opened screen, whose answers they replace one by one.
 */
import { expect, it } from "vitest";
import { fine, later, refusal, type Said, type Script } from "../controllers/test-server";
import { everythingOpened, startApp, tap, texts, type, valueIn } from "../test-app";

/**
 * Unless told otherwise, the city is number 7, with a balance of 999.6 and one tax of 12.9%.
 */
async function openCityHall(script: Script = {}, role = "CITIZEN") {
  const client = await startApp({
    cityHall: [
      { body: { cityId: 7, dadizuroBalance: 999.6, taxes: [{ value: 12.9, measure: "%" }] } },
    ],
    "user.status": [{ body: { userStatus: role } }],
    ...script,
  });
  client.app.screens.main("maria");
  await everythingOpened();
  return client;
}

// The tabs of a role stand before "New users", which comes last for everybody here.
it.each([
  ["CITIZEN", []],
  ["DEPUTY", ["City Warehouse"]],
  ["MAYOR", ["City Warehouse", "Public company"]],
])("shows a %s what they may see", async (role, own) => {
  await openCityHall({}, role);
  expect(texts(".c-tabs__tab")).toEqual([
    ...["Summary", "Titles", "Cups", "Districts", "Government", "Bills", "Technology"],
    ...own,
    "New users",
  ]);
});

// A balance of 999.6 reads 1000, but a tax of 12.9 reads 12%; the second currency is missing from
// the reply and reads 0.
it("rounds what the city has, and cuts what it takes", async () => {
  await openCityHall();
  expect([texts(".js-currency"), texts(".c-row__value").at(-1)]).toEqual([["1000", "0"], "12%"]);
});

// Negative input and words both end as zero, while 7.456 is rounded to two decimals.
it.each([
  ["-3", "0.00"],
  ["7.456", "7.46"],
  ["five", "0.00"],
])("makes an amount of %s: %s", async (typed, amount) => {
  await openCityHall();
  await tap(".js-donate");
  await type(".js-amount", typed);
  expect(valueIn(".js-amount")).toBe(amount);
});

it("takes nothing for a city that the game server does not name", async () => {
  const { open } = await openCityHall({ cityHall: [{ body: { dadizuroBalance: 5 } }] });
  await tap(".js-donate");
  expect(open()).toEqual(["maria"]);
});

it("thanks for a donation over the city hall, to which the player has gone back", async () => {
  const answer = later();
  const { app, open, actions, sent } = await openCityHall({ "cityHall.donate": [answer.said] });
  await tap(".js-donate");
  await tap(".js-apply");
  // The dialog has already gone while the donation still waits for its answer.
  expect([open(), actions()]).toEqual([["maria"], ["cityHall.donate"]]);
  expect(app.page.busy.hidden).toBe(false);
  answer.say(fine);
  await everythingOpened();
  expect([open(), texts(".js-msg")]).toEqual([
    ["maria", "common/success-popup"],
    ["Account refilled"],
  ]);
  // One request opened the screen, and the other fetched the new balance after the donation.
  expect(sent.filter((pointer) => pointer === "cityHall")).toHaveLength(2);
});

it("shows what the city has after a donation of which nobody knows whether it came", async () => {
  const { sent } = await openCityHall({ "cityHall.donate": [undefined] });
  await tap(".js-donate");
  await tap(".js-apply");
  expect(texts(".js-msg")).toEqual(["Nobody knows whether this took place"]);
  // A lost answer also leads to a second loading, so the player can see whether the money came.
  expect(sent.filter((pointer) => pointer === "cityHall")).toHaveLength(2);
});

// Zero is stopped before anything is sent, whereas 5 reaches the game server and brings back its
// refusal.
it.each<[string, Said, string[], string]>([
  ["0", fine, [], "The amount must be greater than zero"],
  ["5", refusal("You can't afford this"), ["cityHall.donate"], "You can't afford this"],
])("says why %s is not given", async (amount, said, sent, why) => {
  const { actions } = await openCityHall({ "cityHall.donate": [said] });
  await tap(".js-donate");
  await type(".js-amount", amount);
  await tap(".js-apply");
  expect([actions(), texts(".js-msg")]).toEqual([sent, [why]]);
});
