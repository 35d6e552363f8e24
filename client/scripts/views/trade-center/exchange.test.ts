/*
 * Checks the trade of money and of shares from the typed text to the request sent and the message
 * shown. `start` opens the screen under test over the quests with scripted replies; the tests then
 * type and tap, and read the page, the stack of screens and `asked`. Amounts and prices are
 * compared as text, since their rounding to two decimals is part of what is checked.
 */
import { describe, expect, it, vi } from "vitest";
import { fine, later, refusal, type Script } from "../../controllers/test-server";
import type { ScreenId } from "../../screens";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

/** Opens a screen over the quests, and listens to what it sends. */
async function start(id: ScreenId, options: object, script: Script = {}) {
  const client = await startApp({ quests: [fine], ...script });
  client.app.screens.main("quests");
  await everythingOpened();
  client.app.screens.dialog(id, options as never);
  await everythingOpened();
  // Spied on only after the screen is open, so `asked` holds nothing that was sent while opening
  // it.
  const ask = vi.spyOn(client.app.server, "ask");
  return { ...client, asked: () => ask.mock.calls.map(([pointer, options]) => [pointer, options]) };
}

/**
 * A reply with a single lot, always number 5 at a price of 250, which the sums below rest on.
 */
const money = (currency_type: number, number: number) => ({
  body: {
    count: 1,
    offers: [{ id: 5, currency_type, number, price: 250, user_id: 3, username: "Ida" }],
  },
});

describe("money", () => {
  // `script` comes after the reply for the lots, so a test adds its own replies or replaces this
  // one.
  const list = (currencyType: 1 | 2, number: number, script: Script = {}) =>
    start(
      "trade-center/currencies-by-type",
      { currencyType },
      { "tradeCenter.currencyLotsByType": [money(currencyType, number)], ...script },
    );
  // Takes the same arguments as `list`, and goes one step further, to the purchase popup.
  const buy = async (...choice: Parameters<typeof list>) => {
    const client = await list(...choice);
    await tap(".js-buy-lot");
    return client;
  };

  // Cents are shown for 0.5 but dropped for 87.25; without them a small lot could look empty.
  it.each([
    [0.5, "0.50"],
    [87.25, "87"],
  ])("is never listed as nothing: %s", async (number, listed) => {
    await list(1, number);
    expect(texts(".c-item__count")).toEqual([listed]);
  });

  // For type 2 the price divides: the 2.50 first offered costs 2.50 / 250 = 0.01, and the whole
  // lot costs 1000 / 250 = 4.00.
  it("is bought for what the popup has shown", async () => {
    const script: Script = { "tradeCenter.buyCurrencyLot": [fine] };
    const { asked, open } = await buy(2, 1000, script);
    expect([valueIn(".js-items-number"), texts(".js-payment-amount")]).toEqual(["2.50", ["0.01"]]);
    await tap(".js-choose-all-items");
    expect(texts(".js-payment-amount")).toEqual(["4.00"]);
    await tap(".js-confirm");
    expect(asked()).toEqual([["tradeCenter.buyCurrencyLot", { exchangeId: 5, number: "1000.00" }]]);
    expect([open().at(-2), texts(".js-msg")]).toEqual([
      "trade-center/currencies-by-type",
      ["Items purchased"],
    ]);
  });

  // The reply is held back until `say`, which leaves time to see the page busy.
  it("shows that it is being bought", async () => {
    const answer = later();
    const { app } = await buy(1, 8, { "tradeCenter.buyCurrencyLot": [answer.said] });
    await tap(".js-confirm");
    expect(app.page.busy.hidden).toBe(false);
    answer.say(fine);
    await everythingOpened();
    expect(app.page.busy.hidden).toBe(true);
  });

  it("is asked for as it stands in the field, however little that is", async () => {
    const { asked } = await buy(1, 8, { "tradeCenter.buyCurrencyLot": [refusal("Too little")] });
    await type(".js-items-number", "0.001");
    expect([valueIn(".js-items-number"), texts(".js-payment-amount")]).toEqual(["0.00", ["0.25"]]);
    await tap(".js-confirm");
    expect(asked()).toEqual([["tradeCenter.buyCurrencyLot", { exchangeId: 5, number: "0.00" }]]);
  });

  // One tap on `js-ok` must lead back to the list; a second message or a popup left open would
  // still be in the stack.
  it("tells once why it could not be bought", async () => {
    const { open } = await buy(1, 8, { "tradeCenter.buyCurrencyLot": [refusal("Too late")] });
    await tap(".js-confirm");
    expect(texts(".js-msg")).toEqual(["Too late"]);
    await tap(".js-ok");
    expect(open()).toEqual(["quests", "trade-center/currencies-by-type"]);
  });

  // An amount in zg is multiplied by the price, 10 × 250 = 2 500.00, and one in zd divided by it,
  // 1000 / 250 = 4.00. In the third row 5000 is cut to the 2000.009 at hand and sent as 2000.00,
  // the price is rounded to 12.35, and 2000 / 12.35 gives 161.94. Empty fields count as zero, and
  // the value is then 0.00 in spite of the division.
  it.each([
    ["zg", "10", "250", "2 500.00", { amount: "10.00", price: "250.00" }],
    ["zd", "1000", "250", "4.00", { amount: "1000.00", price: "250.00" }],
    ["zd", "5000", "12.346", "161.94", { amount: "2000.00", price: "12.35" }],
    ["zd", "", "", "0.00", { amount: "0.00", price: "0.00" }],
  ])("is put up for sale: %s %s at %s", async (currency, amount, price, value, sent) => {
    const { asked, open } = await start(
      "trade-center/sell-currency",
      { currency, available: 2000.009 },
      { "tradeCenter.createCurrencyLot": [fine] },
    );
    await type(".js-items-amount", amount);
    await type(".js-items-price", price);
    expect(texts(".js-lot-price")).toEqual([value]);
    await tap(".js-create-lot");
    expect(asked()).toEqual([["tradeCenter.createCurrencyLot", { ...sent, type: currency }]]);
    expect(open()).toEqual(["quests"]);
  });

  // The form must get the count of the tapped currency: 3 for zg, 20 for zd.
  it.each(["zg", "zd"])("goes on sale in the currency that was tapped: %s", async (type) => {
    const items = [
      { type: "zd", name: "dAdizuro", count: 20 },
      { type: "zg", name: "zGold", count: 3 },
    ] as const;
    const script: Script = { "tradeCenter.availableCurrency": [{ body: { items } }] };
    const { app } = await start("trade-center/currencies-sell-grouped", {}, script);
    await tap(`[data-currency=${type}]`);
    const available = items.find((money) => money.type === type)?.count;
    const { id, options } = app.screens.current ?? {};
    expect([id, options]).toEqual(["trade-center/sell-currency", { currency: type, available }]);
  });

  // Neither a comma nor a minus is accepted, and the empty second array shows that nothing was
  // sent.
  it.each(["1,500", "-5"])("is not sold at %s", async (price) => {
    const { asked } = await start("trade-center/sell-currency", { currency: "zg", available: 9 });
    await type(".js-items-price", price);
    await tap(".js-create-lot");
    expect([texts(".js-msg"), asked()]).toEqual([["PRICES_ONLY_CENTS_ALLOWED"], []]);
  });

  // The first reply refuses and the second accepts. The same request is expected twice, so the
  // form must survive the refusal with the typed price still in it.
  it("gets another rate, and keeps the former one where none is typed", async () => {
    const model = { id: 5, currency_type: 1, number: 8, price: 250 };
    const script: Script = { "tradeCenter.editCurrencyLot": [refusal("Sold"), fine] };
    const { asked, open } = await start("trade-center/currency-lot-settings", { model }, script);
    // An emptied field goes back to the lot's own price, 250.
    await type(".js-items-price", "");
    expect(valueIn(".js-items-price")).toBe("250.00");
    await type(".js-items-price", "240.5");
    await tap(".js-save-lot");
    expect(texts(".js-msg")).toEqual(["Sold"]);
    await tap(".js-ok");
    await tap(".js-save-lot");
    const sent = ["tradeCenter.editCurrencyLot", { exchangeId: 5, price: "240.50" }];
    expect(asked()).toEqual([sent, sent]);
    expect([open(), texts(".js-msg")]).toEqual([["quests", "common/info-popup"], ["Lot edited"]]);
  });
});

describe("shares", () => {
  const corporation = { id: 3, name: "Hearth & Home", logo: "hearth.png" };
  // One corporation with lots in both currencies, which makes two rows on the page.
  const onOffer = {
    body: {
      type: "Stock exchange",
      exchanges: [
        {
          corporation,
          companies_amount: 2,
          lots: { dadizuro: { min_price: "0.10", count: 4 }, zgold: { min_price: "2", count: 1 } },
        },
      ],
    },
  };
  const offers = {
    body: {
      corporation_info: { name: corporation.name, image: corporation.logo, type: "Shares" },
      buyer: "Anna",
      offers: [
        { id: 9, number: 12, price: "0.10", currency: "dadizuro", seller: "Rosa" },
        { id: 10, number: 1, price: "12345.80", currency: "dadizuro", seller: "Lev" },
      ],
    },
  };

  // Follows one purchase through search, list of offers and popup. The `&` and `#` in the name
  // must reach the request and return to the field unchanged.
  it("are found by name, which stays in its field, and bought", async () => {
    const { app, sent } = await start(
      "trade-center/shares",
      {},
      {
        "tradeCenter.stocksByCorporation": [onOffer],
        "tradeCenter.lotsOfferShares": [offers],
        "tradeCenter.buySharesLot": [fine],
      },
    );
    // The search is watched at `call`, where its options are still an object with the name as
    // typed.
    const call = vi.spyOn(app.server, "call");
    await type(".c-input", "hearth & #");
    expect(call.mock.calls[0]?.[1]).toEqual({ itemName: "hearth & #" });
    expect(valueIn(".c-input")).toBe("hearth & #");
    expect(shown(".js-shares-lot").map(({ dataset }) => dataset.currency)).toEqual([
      "dadizuro",
      "zgold",
    ]);
    await tap(".js-shares-lot");
    expect(texts(".c-offer .js-currency")).toEqual(["0.10", "12 345.80"]);
    await tap(".js-buy-lot");
    await type(".js-items-number", "3");
    // Three shares at 0.10 each.
    expect(texts(".js-payment-amount")).toEqual(["0.30"]);
    const headers = () => sent.filter((pointer) => pointer === "user.info.short").length;
    // Started and left to finish before the count is taken, so that only the request caused by the
    // purchase makes the difference of 1.
    app.shortInfo.init();
    await everythingOpened();
    const before = headers();
    await tap(".js-confirm");
    expect([texts(".js-msg"), headers() - before]).toEqual([["Items purchased"], 1]);
  });

  it("show again as a whole where no corporation has the name", async () => {
    // The replies are used in order: for opening the screen, for the search that finds nothing,
    // and for showing everything again.
    const found = [onOffer, { body: { exchanges: [] } }, onOffer];
    await start("trade-center/shares", {}, { "tradeCenter.stocksByCorporation": found });
    await type(".c-input", "nobody");
    expect(shown(".js-shares-lot")).toEqual([]);
    await tap(".js-show-all");
    expect([valueIn(".c-input"), shown(".js-shares-lot").length]).toEqual(["", 2]);
  });

  // The first tap comes before any count is typed, so it brings the error and sends nothing. Then
  // 25 is cut to the 20 shares at hand, the switch turns the currency to zgold, and 20 × 2.5 makes
  // 50.00.
  it("are put up once there is a count, at a price in either currency", async () => {
    const options = { corporationId: "3", name: corporation.name, amount: "20" };
    const script: Script = { "tradeCenter.createStockLot": [fine] };
    const { asked, open } = await start("trade-center/sell-stock", options, script);
    await tap(".js-create-lot");
    expect([texts(".js-int-error"), asked()]).toEqual([["Input int number"], []]);
    await type(".js-items-amount", "25");
    await type(".js-items-price", "2.5");
    await tap(".o-switcher");
    expect(texts(".js-lot-price")).toEqual(["50.00"]);
    await tap(".js-create-lot");
    const lot = { corporationId: "3", amount: "20", price: "2.50", currency: "zgold" };
    expect(asked()).toEqual([["tradeCenter.createStockLot", lot]]);
    expect(open()).toEqual(["quests"]);
  });

  // The form closes on either answer and the message lies over the quests, unlike the form for
  // lots of money, which stays open when refused. A refusal without words of its own gets the
  // general text.
  it.each([
    ["a change", fine, "Lot edited"],
    ["a refusal", refusal(), "Something went wrong"],
  ])("tell of %s over the player's lots", async (_, answer, said) => {
    const model = { id: 9, name: corporation.name, number: 12, price: "2", currency: "zgold" };
    const script: Script = { "tradeCenter.editStockLot": [answer] };
    const { asked, open } = await start("trade-center/stock-lot-settings", { model }, script);
    await type(".js-items-price", "1.5");
    await tap(".js-change-lot");
    const lot = { exchangeId: 9, price: "1.50", currency: "zgold" };
    expect(asked()).toEqual([["tradeCenter.editStockLot", lot]]);
    expect([open(), texts(".js-msg")]).toEqual([["quests", "common/info-popup"], [said]]);
  });
});
