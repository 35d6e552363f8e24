/*
 * Plays whole purchases and sales through the started app against scripted server replies. Each
 * test opens a screen, taps and types through hooks as a player would, then compares what was
 * sent, what is shown and which screens are open. The fixtures at the top serve several groups, so
 * a changed id, price or number there changes what those tests expect. Loading is asynchronous,
 * hence the waits for everything to have opened before the first tap.
 */
import { describe, expect, it, vi } from "vitest";
import { type Answer, fine, later, refusal, type Script } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts, type } from "../../test-app";

const categories = { categories: { Food: { food: "Bread and cake" } } };
const flour = { id: 7, name: "Flour", image: "/flour.png", type: "Groceries" };
/**
 * One kind of goods with one lot, so that each hook in goToLot has something to tap.
 */
const onSale = {
  type: "Groceries",
  exchanges: [{ ...flour, lots: { dadizuro: { min_price: "0.40", count: 1 } } }],
};
/**
 * The 90 on offer is the limit that a larger typed count is cut down to.
 */
const lots = {
  item_info: { ...flour, type_alias: "food" },
  buyer: "Golden Crust",
  offers: [{ id: 31, item_type_id: 7, number: 90, price: "12345.60", currency: "dadizuro" }],
};

async function start(script: Script) {
  const client = await startApp(script);
  const ask = vi.spyOn(client.app.server, "ask");
  // Gives the options of the calls to ask so far. The lists loaded on the way don't appear among
  // them, so an empty result means that no purchase went out.
  return { ...client, sentWith: () => ask.mock.calls.map(([, options]) => options) };
}

/** Goes from the categories to the popup that buys. */
async function goToLot() {
  await everythingOpened();
  for (const hook of [".js-category", ".js-items-lot", ".js-buy-lot"]) await tap(hook);
}

describe("a purchase for a company", () => {
  const open = async (answer: typeof fine) => {
    // The replies are keyed by server pointer: three for the screens on the way, the last for the
    // purchase itself.
    const client = await start({
      "tradeCenter.companyItemGroups": [{ body: categories }],
      "tradeCenter.lotsListCompany": [{ body: onSale }],
      "tradeCenter.lotsOfferCompany": [{ body: lots }],
      "tradeCenter.buyLotCompany": [answer],
    });
    const heard = vi.fn();
    // Listens from before the first screen opens, so no event can be missed.
    client.app.vent.on("trade-center:company_item_purchased", heard);
    client.app.screens.dialog("trade-center/trade-center-business", { companyId: 3 });
    await goToLot();
    return { ...client, heard };
  };

  it("takes its company along, and no count that can't be read", async () => {
    const { sentWith, heard, open: stack } = await open(fine);
    // An empty count must be stopped in the popup, with an alert and nothing sent.
    await type(".js-items-number", "");
    await tap(".js-confirm");
    expect([texts("[role=alert]"), sentWith()]).toEqual([["Input int number"], []]);
    // 200 is more than the 90 on offer, so "90" is sent.
    await type(".js-items-number", "200");
    await tap(".js-confirm");
    expect(sentWith()).toEqual([{ exchangeId: 31, number: "90", companyId: 3 }]);
    expect(heard).toHaveBeenCalledExactlyOnceWith({ data: lots.item_info });
    // The buying popup has left the stack; the info popup lies directly over the lots.
    expect(stack().slice(-2)).toEqual(["trade-center/lots-company", "common/info-popup"]);
    await tap(".js-ok");
    expect(texts(".c-offer .c-price")).toEqual(["12345.60 / peaces"]);
  });

  it("is told about once when it is refused, and to nobody else", async () => {
    const { heard } = await open(refusal("The storage is full"));
    await tap(".js-confirm");
    expect(texts(".js-msg")).toEqual(["The storage is full"]);
    // The event would announce goods that the company never got.
    expect(heard).not.toHaveBeenCalled();
  });
});

it("takes a corporation along on the way of players", async () => {
  const { app, sentWith } = await start({
    "tradeCenter.itemGroups": [{ body: categories }],
    "tradeCenter.lotsList": [{ body: onSale }],
    "tradeCenter.lotsOffer": [{ body: lots }],
    "tradeCenter.buyLot": [fine],
  });
  app.screens.dialog("trade-center/trade-center-corporation", { corporationId: 5 });
  await goToLot();
  await tap(".js-confirm");
  // Nothing was typed, so the count is the "1" that the popup starts with.
  expect(sentWith()).toEqual([{ exchangeId: 31, number: "1", corporationId: 5 }]);
  // The gain is shown but carries no figure, since the goods go to the corporation and not to the
  // player.
  expect([texts(".c-gain"), shown(".c-gain[data-figure]")]).toEqual([["+1 Flour"], []]);
});

it("changes a company's lot for the company, and starts its new ones", async () => {
  // Chosen for the formats: 12500 is shown as "12K" and "7.5" as "7.50". An expired lot can still
  // be changed.
  const lot = { ...flour, number: 12_500, price: "7.5", currency: "dadizuro", expired: true };
  const { app, actions, open } = await start({
    "tradeCenter.lotsCompany": [{ body: { city: "Lindholm", commission: 5, exchanges: [lot] } }],
    "tradeCenter.editCompanyLot": [fine],
    "tradeCenter.companyItemsToSell": [{ body: { commission: 5, companyItemsArray: [] } }],
  });
  app.screens.dialog("trade-center/trade-center-business-sell", { companyId: 3 });
  await everythingOpened();
  expect(texts(".c-item__count, .js-currency")).toEqual(["12K", "7.50"]);
  expect(texts(".c-own-lot__end")).toEqual(["Lot has expired"]);
  await tap(".js-lot-settings");
  // Confirms the settings without typing anything, which is enough to send the change.
  await tap(".js-change-lot");
  expect(actions()).toEqual(["tradeCenter.editCompanyLot"]);
  // Closes the message first, to get back to the list with its button for new lots.
  await tap(".js-ok");
  await tap(".js-new-lot");
  expect(open().at(-1)).toBe("trade-center/sell-item-company");
});

describe("a purchase that the city shall make", () => {
  const open = async (answer: typeof fine) => {
    const client = await start({
      "tradeCenter.itemGroups": [{ body: categories }],
      "tradeCenter.itemTypesList": [
        { body: { type: "Groceries", exchanges: [{ ...flour, type_str: "Groceries" }] } },
      ],
      "cityHall.buyout": [answer],
    });
    client.app.screens.dialog("trade-center/trade-center-maria");
    await everythingOpened();
    // The way is shorter than in goToLot: the city orders a kind of item, so no lot is chosen.
    await tap(".js-category");
    await tap(".js-arrange-purchase");
    return client;
  };

  it("needs an amount and a price in cents, and leads back to where it began", async () => {
    const { sentWith, open: stack } = await open(fine);
    // Both fields are still empty, and the form must say so before it looks at the price.
    await tap(".js-create-purchase");
    expect(texts(".js-msg")).toEqual(["All fields are required"]);
    await tap(".js-ok");
    // Zero is no amount to order; it is corrected to the "1" expected below.
    await type(".js-items-amount", "0");
    // The comma makes this price unreadable, so it is refused and not corrected.
    await type(".js-items-price", "1,500");
    await tap(".js-create-purchase");
    expect(texts(".js-msg")).toEqual(["PRICES_ONLY_CENTS_ALLOWED"]);
    await tap(".js-ok");
    // Three decimals are rounded to cents: "3.456" is sent as "3.46".
    await type(".js-items-price", "3.456");
    await tap(".o-switcher");
    await tap(".js-create-purchase");
    const order = { itemTypeId: 7, amount: "1", price: "3.46", currency: "zgold" };
    expect([sentWith(), texts(".js-msg")]).toEqual([[order], ["Purchase is set on voting"]]);
    // The order form is gone, and the popup lies over the list it was opened from.
    expect(stack().slice(-2)).toEqual([
      "trade-center/items-buy-grouped-maria",
      "common/double-back-popup",
    ]);
  });

  it("stays as it was typed when it is refused", async () => {
    await open(refusal("The city can't afford this"));
    await type(".js-items-amount", "9");
    await type(".js-items-price", "4");
    await tap(".js-create-purchase");
    expect(texts(".js-msg")).toEqual(["The city can't afford this"]);
    await tap(".js-ok");
    const typed = shown("input") as HTMLInputElement[];
    // The fields keep their values through the refusal; "4" reads "4.00" because the price was
    // settled to cents.
    expect(typed.map(({ value }) => value)).toEqual(["9", "4.00"]);
  });
});

describe("the rebels' shop", () => {
  const open = async (answer: Answer) => {
    const goods = { id: 4, name: "Rifle", image: "rifle.png", price: 15_000 };
    const client = await start({
      "rebel.items.categories": [{ body: [{ id: 18, name: "Rifles" }] }],
      "rebel.lotsList": [
        {
          raw: [
            { ...goods, category_id: 18 },
            { ...goods, category_id: 16 },
          ],
        },
      ],
      "rebel.buyLot": [answer],
      "user.status": [fine],
      "military.rebelWar.getInfo": [fine],
    });
    const heard = vi.fn();
    client.app.vent.on("trade-center:category_selected", heard);
    // The war is opened beneath the shop, so that there is a screen to go back to.
    client.app.screens.dialog("maria/rebel-war", { rebelWarId: 7 });
    client.app.screens.dialog("trade-center/rebel/category", { rebelWarId: 7 });
    await everythingOpened();
    await tap(".js-category");
    expect(heard).toHaveBeenCalledExactlyOnceWith({ type: 18 });
    return client;
  };

  it("sells for its war at a tap", async () => {
    const { sentWith } = await open({ body: { setFlash: [{ msg: "Thank you" }] } });
    // Both lots appear after the tap on category 18. They share id and name, so the heading alone
    // tells them apart.
    expect(texts("h3")).toEqual(["Rifle with ammo", "Rifle"]);
    expect(texts(".js-currency")).toEqual(["15 000", "15 000"]);
    // The tap lands on the price inside the button and must still reach the button's hook.
    await tap(".js-buy-item .js-currency");
    expect(sentWith()).toEqual([{ itemId: 4, rebelWarId: 7 }]);
    expect(texts(".js-msg")).toEqual(["Items purchased"]);
  });

  it("shows the war with its new arms to whoever has gone back there meanwhile", async () => {
    // Holds the reply back until say is called, so that the player can leave while the purchase is
    // under way.
    const answer = later();
    const { open: stack, sent } = await open(answer.said);
    await tap(".js-buy-item");
    // Two steps back: from the goods to the categories, and from there to the war.
    for (const _ of ["goods", "categories"]) await tap(".js-back");
    const loads = () => sent.filter((pointer) => pointer === "military.rebelWar.getInfo").length;
    // Going back doesn't load the war again; the count is still 1 from its first opening.
    expect([stack().at(-1), loads()]).toEqual(["maria/rebel-war", 1]);
    answer.say(fine);
    await everythingOpened();
    // The second load comes from the accepted purchase.
    expect(loads()).toBe(2);
  });

  it("says why it can't", async () => {
    const { open: stack } = await open(refusal("You can't afford this"));
    await tap(".js-buy-item");
    expect(texts(".js-msg")).toEqual(["You can't afford this"]);
    // The goods stay open under the message.
    expect(stack().slice(-2)).toEqual(["trade-center/items-buy-rebel", "common/info-popup"]);
  });
});
