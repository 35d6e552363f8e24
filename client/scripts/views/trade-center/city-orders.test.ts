/*
 * Checks the sale of things to the city from the list down to the request, for a player and for a
 * company. Each test opens the list through `open` with scripted replies, taps its way through the
 * sale, and compares the texts, the stack of screens and the options given to `ask`.
 */
import { expect, it, vi } from "vitest";
import { fine, later, refusal, type Script } from "../../controllers/test-server";
import { everythingOpened, startApp, tap, texts, type, valueIn } from "../../test-app";

const order = {
  id: 4,
  name: "Bread",
  type: "food",
  image: "/bread.png",
  price: 12.5,
  currency: "dadizuro",
  need: 50,
  quantity: 20,
};

/**
 * Without `held` the order carries no `user_count` at all. `script` is spread last, so a test can
 * replace the replies for the lists too.
 */
async function open(held: number | undefined, script: Script = {}) {
  const exchanges = [{ ...order, ...(held !== undefined && { user_count: held }) }];
  const client = await startApp({
    "tradeCenter.lotsListCityHall": [{ body: { city: "Lindholm", seller: "Anna", exchanges } }],
    "tradeCenter.lotsListCityHallCompany": [
      { body: { city: "Lindholm", seller: { Company: { id: 9 } }, exchanges } },
    ],
    ...script,
  });
  const sold = vi.spyOn(client.app.server, "ask");
  client.app.screens.dialog("trade-center/lots-cityHall");
  await everythingOpened();
  return { ...client, sold };
}

// The city still wants 50 - 20 = 30. Holding 12, the player is offered 12, and a typed 40 falls
// back to 12, for 12 × 12.50 = 150.00. Holding 45, the offer is 30, for 375.00. A zero or an empty
// field becomes 1.
it.each([
  { held: 12, typed: "40", count: ["12", "12"], sum: "150.00" },
  { held: 45, typed: "40", count: ["30", "30"], sum: "375.00" },
  { held: 45, typed: "0", count: ["30", "1"], sum: "12.50" },
  { held: 45, typed: "", count: ["30", "1"], sum: "12.50" },
  { held: 45, typed: "2.5", count: ["30", "2.5"], sum: "31.25" },
])("sells to the city as many as it wants of those at hand: $held, $typed", async (given) => {
  const { sold } = await open(given.held, { "tradeCenter.sellToCity": [fine] });
  expect(texts(".c-item__count")).toEqual(["30"]);
  await tap(".js-sell-to-city");
  const offered = valueIn(".js-items-number");
  await type(".js-items-number", given.typed);
  const number = valueIn(".js-items-number");
  expect([[offered, number], texts(".js-payment-amount")]).toEqual([given.count, [given.sum]]);
  await tap(".js-confirm");
  expect(sold.mock.calls.map(([, options]) => options)).toEqual([{ cityLotId: 4, number }]);
});

// The second reply for the list is held back by `later`, so the page must stay busy after the sale
// itself was accepted, until the list has been loaded again.
it("shows that it is selling until the list says what is left", async () => {
  const list = { city: "Lindholm", seller: "Anna" };
  const answer = later<"tradeCenter.lotsListCityHall">();
  const { app } = await open(3, {
    "tradeCenter.lotsListCityHall": [
      { body: { ...list, exchanges: [{ ...order, user_count: 3 }] } },
      answer.said,
    ],
    "tradeCenter.sellToCity": [fine],
  });
  await tap(".js-sell-to-city");
  await tap(".js-confirm");
  expect(app.page.busy.hidden).toBe(false);
  answer.say({ body: { ...list, exchanges: [] } });
  await everythingOpened();
  expect(app.page.busy.hidden).toBe(true);
});

it.each([undefined, 0])("says so where there is nothing to sell", async (held) => {
  const { open: stack } = await open(held);
  await tap(".js-sell-to-city");
  expect(texts(".js-msg")).toEqual(["You do not have Bread for sale"]);
  expect(stack()).toEqual(["login", "trade-center/lots-cityHall", "common/info-popup"]);
});

// The dialog is opened for company 7 but the reply names company 9, and the sale has to carry the
// 9.
it("sells for the company that the city names, and tells why it can't", async () => {
  const {
    app,
    sold,
    open: stack,
  } = await open(3, { "tradeCenter.sellToCityCompany": [refusal("No")] });
  app.screens.dialog("trade-center/lots-cityHall-company", { companyId: 7 });
  await everythingOpened();
  await tap(".js-sell-to-city");
  await tap(".js-confirm");
  const sale = { cityLotId: 4, companyId: 9, number: "3" };
  expect(sold.mock.calls.map(([, options]) => options)).toEqual([sale]);
  // The last screen is the popup with the refusal, so the list is looked for one below it.
  expect([texts(".js-msg"), stack().at(-2)]).toEqual([
    ["No"],
    "trade-center/lots-cityHall-company",
  ]);
});
