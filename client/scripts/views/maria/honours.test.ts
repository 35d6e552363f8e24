/*
 * Runs the city hall tabs for titles, cups, government and newcomers in a whole client against
 * scripted server replies, and checks the texts and buttons on the page. Each test goes through
 * `openTab`, which starts the client, shows the tab and waits until it is open. Tests that act
 * then tap a control and look at the requests sent, the messages or the open screens.
 */
import { expect, it } from "vitest";
import { fine, type Script } from "../../controllers/test-server";
import type { ScreenId } from "../../screens";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

/**
 * The `script` is spread last, so a test can replace the plain `user.status` reply with its own.
 */
async function openTab(tab: Extract<ScreenId, `maria/${string}`>, script: Script) {
  const client = await startApp({ "user.status": [fine], ...script });
  client.app.screens.main(tab);
  await everythingOpened();
  return client;
}

it("tells won titles from others, and counts them as the server does", async () => {
  const titles = [
    { count: 2, CityTitle: { name: "Fighters", record: "90" }, City: { name: "Aven" } },
    { CityTitle: { name: "Bakers", record: "12" }, City: { name: "Borg" } },
  ];
  // The title with a `count` is the received one and shows its record alone; the other also names
  // the city, Borg.
  await openTab("maria/titles", { "cityHall.titles": [{ body: { obtained: 1, titles } }] });
  expect(texts(".c-title")).toEqual(["Received (1)", "Not received (1)"]);
  expect(texts(".c-row__text")).toEqual(["Current record: 90", "Current record: 12 Borg"]);
});

it("shows how far the city is from each cup, by the latest word on each figure", async () => {
  const type = (id: number, figure: string, count: number) => ({
    id,
    necessary_property: figure,
    [figure]: { count },
  });
  // Cup 2 is won three times, so it comes first. Its fish figure is in both `old` and `new`, and
  // the 130 of `new` wins over 1.
  await openTab("maria/cups", {
    "cityHall.cups": [{ body: { 2: { amount: 3 } } }],
    "cityHall.cupsTypes": [
      { body: [type(1, "wins", 10), type(2, "fish", 100), type(3, "art", 5)] },
    ],
    "cityHall.cityStatistics": [
      { raw: { old: { fish: 1, wins: "3.6" }, total: 9, new: { fish: 130 } } },
    ],
  });
  expect(texts(".c-title")).toEqual(["Received (1)", "Not received (2)"]);
  // The wins stand in `old` alone, as the text "3.6", and show as 4; art is in neither part and
  // counts as 0.
  expect(texts(".c-honour-progress b")).toEqual(["130 / 100", "4 / 10", "0 / 5"]);
  expect(texts(".c-item__count")).toEqual(["x3"]);
});

const ida = { User: { id: 5, username: "Ida" } };

// Each row pairs the reply's flags with the `disabled` state of the buttons expected. Two earlier
// votes give two buttons, the first disabled by `you_mayor_voted`; an active election or no
// earlier vote gives none.
it.each([
  [
    { voted_mayor_earlier: true, voted_parliament_earlier: true, you_mayor_voted: true },
    [true, false],
  ],
  [{ voted_mayor_earlier: true, election_is_active: true }, []],
  [{}, []],
])("lets citizens demand an election: %j", async (flags, disabled) => {
  const body = { councilors: { Party: { name: "Owls" } }, parliamentaries: [ida], ...flags };
  await openTab("maria/government", { "cityHall.government": [{ body }] });
  expect(texts(".c-title")[0]).toBe("Members of Parliament (1)");
  const buttons = shown(".js-snap-election") as HTMLButtonElement[];
  expect(buttons.map((button) => button.disabled)).toEqual(disabled);
});

it.each([
  ["in the server's words", { setFlash: [{ msg: "Noted" }] }, ["Noted"]],
  ["by its button alone where the server has none", {}, []],
])("demands an election, and shows that %s", async (_, body, said) => {
  // The second government reply already holds the player's vote, so the new button label proves
  // that the tab was loaded again after the demand.
  const { actions } = await openTab("maria/government", {
    "cityHall.government": [
      { body: { councilors: ida, voted_mayor_earlier: true } },
      { body: { councilors: ida, voted_mayor_earlier: true, you_mayor_voted: true } },
    ],
    "cityHall.snapElection.vote": [{ body }],
  });
  await tap(".js-snap-election");
  expect([actions(), texts(".js-msg")]).toEqual([["cityHall.snapElection.vote"], said]);
  // A popup is there to close just in the case where the server sent words.
  if (said.length > 0) await tap(".js-ok");
  expect(texts(".js-snap-election")).toEqual(["The mayor (you vote)"]);
});

it("sends whoever finds no newcomers to work", async () => {
  const { open } = await openTab("maria/user-listing", {
    "cityHall.last_signups": [{ body: { last_users: [] } }],
    "work.current": [fine],
    "work.vacancies": [fine],
    "user.info.profession": [fine],
  });
  await tap(".c-card .js-goto-tab");
  expect(open()).toEqual(["job/job-center"]);
});
