/*
 * Checks the warehouse tab in a whole client with scripted replies: the order of goods, who may
 * pause, resume or delete a purchase, the question before each change, and the passport needed for
 * buying. `good` and `order` build the server's data, and `openWarehouse` starts the client with
 * them for a given role.
 */
import { expect, it } from "vitest";
import { fine, later, type Part, refusal, type Script } from "../../controllers/test-server";
import type { CityPurchases } from "../../requests/replies/city-orders";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

/**
 * The quantity equals the id, so the counts on the page tell which good stands where.
 */
const good = (id: number, category_id: number, produce_hours: number) => ({
  ItemType: { id, category_id, produce_hours },
  CityItem: { quantity: id },
});

type Order = CityPurchases["cityItemProposals"][number];

/**
 * `more` changes the outer fields and `proposal` the inner ones. The inner object is built last,
 * so a `CityItemProposal` inside `more` would be lost.
 */
const order = (
  id: number,
  more: Part<Order> = {},
  proposal: Part<Order["CityItemProposal"]> = {},
) => ({
  ItemType: { name: `<b>Thing ${id}</b>` },
  status: "Active",
  paused: false,
  ...more,
  CityItemProposal: { id, quantity: 5, need: 60, proposal_type: "buy", price: 9, ...proposal },
});

/**
 * One purchase for each state that matters to the controls: running, paused, of the type `finish`,
 * and with nothing needed.
 */
const orders = [
  order(1),
  order(2, { paused: true }),
  order(3, {}, { proposal_type: "finish" }),
  order(4, {}, { need: 0 }),
];

/**
 * The role and `is_mayor` are set apart, as they come in two replies and rule different controls.
 */
async function openWarehouse(script: Script = {}, { role = "MAYOR", is_mayor = true } = {}) {
  const client = await startApp({
    "user.status": [{ body: { userStatus: role } }],
    "cityHall.cityItemProposals": [{ body: { is_mayor, cityItemProposals: orders } }],
    "cityHall.storage": [
      {
        body: {
          storage: [good(1, 1, 9), good(2, 2, 1), good(3, 2, 4)],
          categorySortWeight: { 1: 5, 2: 1 },
        },
      },
    ],
    ...script,
  });
  client.app.screens.main("maria/storage");
  await everythingOpened();
  return client;
}

const idsOf = (hook: string) => shown(hook).map(({ dataset }) => dataset.lotId);

it("shows what lies in the warehouse in the order of its kinds", async () => {
  await openWarehouse();
  // Category 2 has the weight 1 and comes before category 1 with 5. Within it, the good that takes
  // 4 hours stands before the one that takes 1, which gives 3, 2, 1.
  expect(texts(".c-item__count")).toEqual(["3", "2", "1"]);
  expect(texts(".c-progress__text")[0]).toBe("5 / 60 purchased");
});

// The three lists hold the purchases that can be paused, resumed and deleted. Pausing and resuming
// follow `is_mayor` and leave out purchases 3 and 4; deleting follows the role and takes in all
// four.
it.each([
  ["the mayor", {}, [["1"], ["2"], ["1", "2", "3", "4"]]],
  ["a deputy", { role: "DEPUTY", is_mayor: false }, [[], [], []]],
  ["a deputy who stands in for the mayor", { role: "DEPUTY" }, [["1"], ["2"], []]],
])("offers %s what they may do with purchases", async (_, who, controls) => {
  await openWarehouse({}, who);
  expect([".js-pause-lot", ".js-play-lot", ".js-delete-lot"].map(idsOf)).toEqual(controls);
});

// Pausing and resuming share one request, so the message is what tells them apart here.
it.each([
  ["pause", "pauseCityItemProposal", fine, "Purchase is paused"],
  ["play", "pauseCityItemProposal", fine, "Purchase is active"],
  ["delete", "deleteCityItemProposal", fine, "Purchase has been deleted"],
  ["delete", "deleteCityItemProposal", refusal("Too late"), "Too late"],
] as const)("asks before it changes a purchase: %s", async (control, request, said, told) => {
  const { actions } = await openWarehouse({ [`cityHall.${request}`]: [said] });
  await tap(`.js-${control}-lot`);
  // The first tap may only ask; the request must wait for the confirmation.
  expect(actions()).toEqual([]);
  await tap(".js-confirm");
  expect([actions(), texts(".js-msg")]).toEqual([[`cityHall.${request}`], [told]]);
});

it.each([
  [true, [], ["maria/storage", "trade-center/trade-center-maria"]],
  [false, ["Get a passport"], ["maria/storage", "common/info-popup"]],
])(
  "buys only for those with a passport, and shows that it asks: %s",
  async (completed, told, screens) => {
    // The answer is held back, so that the test can see the button busy before it is known whether
    // the player has a passport.
    const answer = later<"quests.check_completed">();
    const { open } = await openWarehouse({
      "quests.check_completed": [answer.said],
      "tradeCenter.itemGroups": [fine],
    });
    await tap(".js-goto-buying");
    expect(shown(".js-goto-buying[aria-busy=true]")).toHaveLength(1);
    answer.say({ body: { completed, message: "Get a passport" } });
    await everythingOpened();
    // With a passport the trade dialog opens over the tab; without one, a popup with the server's
    // message does.
    expect([texts(".js-msg"), open()]).toEqual([told, screens]);
  },
);
