/*
 * Tests the two forms that sell from a storage, a company's and a corporation's, against a
 * scripted game server. The same steps run for both, as they differ only in the request and the
 * owner's id. A second test covers what is sent when nothing was picked and when the price is
 * wrong or missing.
 */
import { expect, it, vi } from "vitest";
import { fine, refusal, type Script } from "../../controllers/test-server";
import { everythingOpened, startApp, tap, texts, type, valueIn } from "../../test-app";

/**
 * The quantity lies under a key that differs by owner, so the caller names that key.
 */
const goods = (holding: string) => {
  const item = (id: number, name: string, category_id: number, quantity: number) => ({
    ItemType: { id, name, category_id, produce_hours: 1 },
    [holding]: { quantity },
  });
  return [
    item(2, "Bread", 9, 12),
    { ...item(7, "Flour", 5, 400), lots: { zgold: { min_price: "0.02", max_price: "0.10" } } },
  ];
};
/**
 * The lower weight comes first: Flour of category 5 is listed before Bread of category 9, though
 * the goods hold them the other way round.
 */
const sale = { commission: 5, categorySortWeight: { 5: 1, 9: 2 } };

/**
 * The script is spread last, so a test can add answers or replace those given here.
 */
async function open(seller: "company" | "corporation", script: Script = {}) {
  const client = await startApp({
    "tradeCenter.companyItemsToSell": [
      { body: { ...sale, companyItemsArray: goods("CompanyItem") } },
    ],
    "tradeCenter.corporationItemsToSell": [
      { body: { ...sale, corporationItemsArray: goods("CorporationItem") } },
    ],
    ...script,
  });
  const sent = vi.spyOn(client.app.server, "ask");
  if (seller === "company")
    client.app.screens.dialog("trade-center/sell-item-company", { companyId: 3 });
  else client.app.screens.dialog("trade-center/sell-item-corporation", { corporationId: 3 });
  await everythingOpened();
  return { ...client, sentOptions: () => sent.mock.calls.map(([, options]) => options) };
}

const sums = () => texts(".js-commission, .js-lot-price");

it.each([
  { seller: "company", request: "tradeCenter.createLotCompany", owner: { companyId: 3 } },
  {
    seller: "corporation",
    request: "tradeCenter.createLotCorporation",
    owner: { corporationId: 3 },
  },
] as const)("sells for a $seller what the player picks from its storage", async (given) => {
  const { seller, request, owner } = given;
  const client = await open(seller, { [request]: [refusal("Not now"), fine] });
  await type(".js-items-amount", "40");
  await type(".js-items-price", "2.5");
  // Without a picked item there is nothing to reckon with, and the amount of 40 is not limited
  // yet.
  expect(sums()).toEqual(["0.00", "0.00"]);
  await tap(".js-select");
  expect(texts(".js-select")).toEqual(["Flour (400)", "Bread (12)"]);
  await tap(".js-select[data-id='2']");
  // Picking Bread cuts the 40 to the 12 in storage. Then 12 times 2.5 makes 30.00, and 5 percent
  // of that is 1.50.
  expect([valueIn(".js-items-amount"), sums()]).toEqual(["12", ["1.50", "30.00"]]);

  await tap(".js-create-lot");
  expect(texts(".js-msg")).toEqual(["Not now"]);
  await tap(".js-ok");
  // The refusal left the form as it was, so a second tap sends the very same lot.
  await tap(".js-create-lot");
  const lot = { itemTypeId: 2, amount: "12", price: "2.5", currency: "dadizuro", ...owner };
  expect(client.sentOptions()).toEqual([lot, lot]);
  expect([client.open(), client.actions()]).toEqual([["login"], [request, request]]);
});

it("leaves it to the game server that nothing was picked, but refuses half a cent", async () => {
  const { sentOptions, actions } = await open("company", {
    "tradeCenter.createLotCompany": [refusal("Choose something")],
  });
  await type(".js-items-amount", "7");
  await type(".js-items-price", "1,500");
  await tap(".js-create-lot");
  // A price that fails the check stops the sale before any request.
  expect([texts(".js-msg"), actions()]).toEqual([["PRICES_ONLY_CENTS_ALLOWED"], []]);
  await tap(".js-ok");
  await type(".js-items-price", "");
  await tap(".js-create-lot");
  // An emptied price is sent as "0", and 0 stands for no item picked. The 7 stays as typed, since
  // no storage limits it.
  expect(sentOptions()).toMatchObject([{ itemTypeId: 0, amount: "7", price: "0" }]);
});
