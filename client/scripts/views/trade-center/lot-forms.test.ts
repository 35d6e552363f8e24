import { describe, expect, it, vi } from "vitest";
import { fine, refusal, type Script } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

async function startWith(script: Script = {}) {
  const client = await startApp({ quests: [fine], ...script });
  client.app.screens.main("quests");
  await everythingOpened();
  return { ...client, call: vi.spyOn(client.app.server, "ask") };
}

const bread = { name: "Bread", image: "/bread.png", type: "Food", type_alias: "food" };
const lot = {
  id: 7,
  item_type_id: 2,
  number: 15,
  price: "1.5",
  currency: "dadizuro",
  seller: "Rosa",
  city: "Lindholm",
  item_info: bread,
  buyer: "Anna",
};

describe("a purchase", () => {
  const start = async (script?: Script) => {
    const client = await startWith(script);
    client.app.screens.modal("trade-center/purchase-item", { model: lot });
    await everythingOpened();
    return client;
  };

  it("sends a whole count only, for the player, and tells the tutorial before the player", async () => {
    const { app, call, open } = await start({ "tradeCenter.buyLot": [fine] });
    const heard: unknown[] = [];
    app.vent.on("trade-center:item_purchased", ({ data }) => heard.push(data, open().length));
    await type(".js-items-number", "");
    expect(texts(".js-payment-amount")).toEqual(["0.00"]);
    await tap(".js-confirm");
    expect(texts("[role=alert]")).toEqual(["Input int number"]);

    await tap(".js-choose-all-items");
    expect(texts(".js-payment-amount")).toEqual(["22.50"]);
    await tap(".js-confirm");
    expect(call.mock.calls.map(([pointer, options]) => [pointer, options])).toEqual([
      ["tradeCenter.buyLot", { exchangeId: 7, number: "15", corporationId: 0 }],
    ]);
    expect(heard).toEqual([bread, 1]);
    expect(texts(".js-msg")).toEqual(["Items purchased"]);
    // Into the player's backpack.
    expect([texts(".c-gain"), shown(".c-gain[data-figure=profile]").length]).toEqual([
      ["+15 Bread"],
      1,
    ]);
  });

  it("is told about once when it is refused, and to nobody else", async () => {
    const { app, open } = await start({ "tradeCenter.buyLot": [refusal("Sold out")] });
    const heard = vi.fn();
    app.vent.on("trade-center:item_purchased", heard);
    await tap(".js-confirm");
    expect([open(), texts(".js-msg")]).toEqual([["quests", "common/info-popup"], ["Sold out"]]);
    expect(heard).not.toHaveBeenCalled();
  });
});

describe("a new lot", () => {
  const start = async (script?: Script) => {
    const client = await startWith(script);
    client.app.screens.dialog("trade-center/sell-item", {
      itemTypeId: 2,
      itemName: "Bread",
      itemAmount: 25,
      lotCommission: 5,
      itemCategoryId: "food",
      lots: { zgold: { min_price: "2", max_price: "3.50" } },
    });
    await everythingOpened();
    return client;
  };
  const sums = () => texts(".js-commission, .js-lot-price");

  it("counts along while the player types, and is sent as it was typed", async () => {
    const { call, open } = await start({ "tradeCenter.createLot": [fine] });
    expect([sums(), texts(".js-min-max p")]).toEqual([["", ""], [expect.stringContaining("2")]]);
    await type(".js-items-amount", "40");
    await type(".js-items-price", "12.");
    expect(valueIn(".js-items-price")).toBe("12.");
    await type(".js-items-price", "2,4");
    expect(sums()).toEqual(["3.00", "60.00"]);
    await tap(".o-switcher");
    expect(shown(".js-commission-currency .o-icon--zgold")).toHaveLength(2);
    await tap(".js-create-lot");
    const sent = { itemTypeId: 2, amount: "25", price: "2.4", currency: "zgold" };
    expect(call.mock.calls.map(([, options]) => options)).toEqual([sent]);
    expect(open()).toEqual(["quests"]);
  });

  it.each(["3.999", "1,500", "-1"])("is not sent at a price of %s", async (price) => {
    const { actions } = await start();
    await type(".js-items-price", price);
    await tap(".js-create-lot");
    expect(texts(".js-msg")).toEqual(["PRICES_ONLY_CENTS_ALLOWED"]);
    expect(actions()).toEqual([]);
  });

  it("stays as it was typed when it is refused", async () => {
    const { open } = await start({ "tradeCenter.createLot": [refusal("Too dear")] });
    await type(".js-items-price", "2.5");
    await tap(".js-create-lot");
    expect(texts(".js-msg")).toEqual(["Too dear"]);
    await tap(".js-ok");
    expect(open()).toEqual(["quests", "trade-center/sell-item"]);
    expect(valueIn(".js-items-price")).toBe("2.5");
  });

  it("leads back to what is left when the answer is lost", async () => {
    const { open } = await start({ "tradeCenter.createLot": [undefined] });
    await type(".js-items-price", "2.5");
    await tap(".js-create-lot");
    expect(open()).toEqual(["quests", "common/connection-error-popup"]);
  });
});

describe("the price of a lot", () => {
  const start = async (script: Script, companyId?: number) => {
    const client = await startWith(script);
    const model = {
      id: 7,
      name: "Bread",
      image: "/bread.png",
      number: 10,
      price: "4",
      currency: "dadizuro",
      expired: false,
      time_left_days: 1,
      time_left_hours: 0,
      time_left_minutes: 0,
    };
    const options = { model, commission: 5, ...(companyId && { companyId }) };
    client.app.screens.dialog("trade-center/lot-settings", options);
    await everythingOpened();
    return client;
  };

  it("shows what its change costs, and is changed", async () => {
    const { call, open } = await start({ "tradeCenter.editLot": [fine] });
    expect(texts(".js-commission")).toEqual(["0.00"]);
    await type(".js-items-price", "5");
    expect(texts(".js-commission")).toEqual(["0.50"]);
    await tap(".o-switcher");
    await tap(".js-change-lot");
    const sent = { exchangeId: 7, price: 5, currency: "zgold" };
    expect(call.mock.calls.map(([, options]) => options)).toEqual([sent]);
    expect([open(), texts(".js-msg")]).toEqual([["quests", "common/info-popup"], ["Lot edited"]]);
  });

  it("is a company's where one is named, and never nothing", async () => {
    const { actions } = await start({ "tradeCenter.editCompanyLot": [refusal("No")] }, 3);
    await type(".js-items-price", "");
    await tap(".js-change-lot");
    expect([texts(".js-msg"), actions()]).toEqual([["PRICES_ONLY_CENTS_ALLOWED"], []]);
    await tap(".js-ok");
    await type(".js-items-price", "5");
    await tap(".js-change-lot");
    expect(actions()).toEqual(["tradeCenter.editCompanyLot"]);
  });
});
