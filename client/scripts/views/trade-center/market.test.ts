import { beforeEach, describe, expect, it, vi } from "vitest";
import { fine, refusal, type Script } from "../../controllers/test-server";
import { itemType } from "../../requests/replies/items";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

const item = (id: number, name: string, lots: Readonly<Record<string, string>>) => ({
  ...itemType({ id, name, type: "Food", image: "/bread.png" }),
  lots: Object.fromEntries(
    Object.entries(lots).map(([currency, price]) => [currency, { min_price: price, count: 2 }]),
  ),
});

const lot = {
  id: 7,
  item_type_id: 2,
  number: 25_000,
  price: "12345.678",
  currency: "dadizuro",
  seller: "Rosa",
  user_id: 5,
  city: "Lindholm",
};

const timeLeft = { time_left_days: 1, time_left_hours: 2, time_left_minutes: 3 };
const own = { id: 7, number: 15_000, price: "12.75", currency: "zgold", ...timeLeft };

const script: Script = {
  "tradeCenter.itemGroups": [{ body: { categories: { Weapons: { weapon: "Firearms" } } } }],
  "tradeCenter.businessGroups": [
    { body: { categories: { Money: { currencies: "Currency", sell: "Something new" } } } },
  ],
  "tradeCenter.lotsList": [
    {
      body: {
        type: "Firearms",
        exchanges: [
          item(1, "AK-74", { zgold: "0.5" }),
          item(2, "Axe", { dadizuro: "90", zgold: "2" }),
          item(3, "Kalashnikov", { dadizuro: "9.5" }),
        ],
      },
    },
  ],
  "tradeCenter.lotsOffer": [
    {
      body: {
        item_info: { name: "Axe", image: "/axe.png", type: "Weapons", type_alias: "weapon" },
        buyer: "Anna",
        offers: [
          lot,
          { ...lot, id: 8, price: "9.50", user_id: undefined, company_id: 3 },
          { ...lot, id: 9, user_id: undefined, corporation_id: 4 },
        ],
      },
    },
  ],
  "tradeCenter.buyLot": [fine],
  "tradeCenter.userLots": [
    {
      body: {
        commission: 5,
        exchanges: [{ ...own, name: "Bread", image: "/bread.png", expired: false }],
      },
    },
  ],
  "tradeCenter.userCurrencyLots": [
    {
      body: {
        offers: [
          { ...timeLeft, id: 7, number: 3, price: 250.5, currency_type: 1, expired: true },
          { ...timeLeft, id: 8, number: 3, price: 250.5, currency_type: 2, expired: false },
        ],
      },
    },
  ],
  "tradeCenter.userStockLots": [
    {
      body: {
        exchanges: [{ ...own, name: "Trust", logo: "trust.png", type: "stock", expired: false }],
      },
    },
  ],
  "tradeCenter.availableItems": [
    {
      body: {
        type: "Food",
        commission: 5,
        items: [
          { ...itemType({ id: 2, name: "Bread" }), count: 9, lots: undefined },
          { ...itemType({ id: 3, name: "Cake" }), count: 1, lots: {} },
        ],
      },
    },
  ],
};

let client: Awaited<ReturnType<typeof startApp>>;
beforeEach(async () => {
  client = await startApp(script);
});

const topOf = () => client.app.screens.current;

async function change(selector: string, value: string) {
  const [field] = shown(selector) as HTMLInputElement[];
  if (field) field.value = value;
  field?.dispatchEvent(new Event("change", { bubbles: true }));
  await everythingOpened();
}

it("opens categories, and of the other markets those that the client has", async () => {
  const heard = vi.fn();
  client.app.vent.on("trade-center:category_selected", heard);
  client.app.screens.main("trade-center");
  await everythingOpened();
  // A screen of this name exists, but it is no market.
  await tap("[data-category=sell]");
  expect(client.open()).toEqual(["trade-center", "common/info-popup"]);
  await tap(".js-ok");
  await tap(".js-tutor-weapon");
  expect(client.open()).toEqual(["trade-center", "trade-center/items-buy-grouped"]);
  expect(heard.mock.calls).toEqual([[{ type: "weapon" }]]);
});

describe("what is on sale", () => {
  beforeEach(async () => {
    client.app.screens.main("trade-center/items-buy-grouped", { category: "weapon" });
    await everythingOpened();
  });
  const found = () => texts(".c-goods__name");

  it.each([
    ["ak", ["AK-74", "Axe", "Axe", "Kalashnikov"]],
    ["Akm", ["AK-74"]],
    ["kalish", ["Kalashnikov"]],
    ["Axes", ["Axe", "Axe"]],
    ["nothing", []],
  ])("is found by %j, with one mistake forgiven", async (name, names) => {
    await change(".js-item-search", name);
    expect([found(), texts(".c-title")]).toEqual([names, [`${new Set(names).size} Products`]]);
  });

  it("shows all again where nothing has the name", async () => {
    await change(".js-item-search", "nothing");
    await tap(".js-show-all");
    expect(found()).toHaveLength(4);
  });

  it("marks the lowest price, in dAdizuro as long as there is one", async () => {
    expect(texts(".js-tutor-lot")).toEqual([expect.stringContaining("9.50")]);
    await tap(".js-items-lot[data-currency=zgold]");
    expect(topOf()?.options).toEqual({ itemTypeId: 1, currency: "zgold", minPrice: 9.5 });
    expect(shown(".js-tutor-lot-buy").map(({ dataset }) => dataset.lotId)).toEqual(["8"]);
  });

  it("never puts another thing under the finger that ends the search", async () => {
    const rows = shown(".js-items-lot");
    const meant = rows.map(({ dataset }) => dataset.itemTypeId);
    await change(".js-item-search", "kalash");
    const kept = rows.filter((row) => row.isConnected);
    expect(kept).toEqual([rows.at(-1)]);
    expect(kept[0]?.dataset.itemTypeId).toBe(meant.at(-1));
  });
});

describe("the lots of a thing", () => {
  beforeEach(async () => {
    client.app.screens.main("trade-center/lots", { itemTypeId: 2, currency: "dadizuro" });
    await everythingOpened();
  });

  it("are told in short, and lead to whoever sells", () => {
    expect(texts(".c-offer .js-currency")).toEqual(["12.34K", "9.50", "12.34K"]);
    expect(texts(".c-item__count")).toEqual(["25K", "25K", "25K"]);
    const hooks = ["js-profile", "js-company-overview", "js-corporation-overview"];
    expect(hooks.map((hook) => shown(`.${hook}`).length)).toEqual([1, 1, 1]);
  });

  it("come in the order that was chosen, and anew after a purchase", async () => {
    const call = vi.spyOn(client.app.server, "call");
    await change(".js-sort", "By date (descending");
    expect(call.mock.lastCall?.[1]).toMatchObject({ sort: "created", direction: "desc" });
    await tap(".js-buy-lot[data-lot-id='8']");
    await tap(".js-confirm");
    expect(client.open()).toEqual(["trade-center/lots", "common/info-popup"]);
    const loads = client.sent.filter((pointer) => pointer === "tradeCenter.lotsOffer");
    expect(loads).toHaveLength(3);
  });
});

it("names the order that the lots have, though another can't be had", async () => {
  const sold = { body: { item_info: { name: "Bread" }, offers: [{ id: 7, price: "9" }] } };
  client = await startApp({ "tradeCenter.lotsOffer": [sold, undefined] });
  client.app.screens.main("trade-center/lots", { itemTypeId: 2, currency: "dadizuro" });
  await everythingOpened();
  await type(".js-sort", "By price (descending)");
  client.app.screens.current?.close();
  expect(valueIn(".js-sort")).toBe("By price (ascending)");
});

it("says why there are no lots to show", async () => {
  client = await startApp({ "tradeCenter.lotsOffer": [refusal("Nobody sells this")] });
  client.app.screens.main("trade-center/lots", { itemTypeId: 2, currency: "dadizuro" });
  await everythingOpened();
  expect(texts(".c-card")).toEqual([expect.stringContaining("Nobody sells this")]);
});

it("shows what the player sells, and leads to the settings of each lot", async () => {
  client.app.screens.main("trade-center/sell");
  await everythingOpened();
  expect(texts(".c-item__count")).toEqual(["15K", "3", "3", "15K"]);
  expect(texts(".c-offer .c-price")).toEqual([
    "12.75 / peaces",
    "250.50 currency:for 1",
    "1 currency:for 250.50",
    "12.75 / peaces",
  ]);
  expect(texts(".c-offer p").map((text) => text?.includes("Lot has expired"))).toEqual([
    false,
    true,
    false,
    false,
  ]);
  for (const [gear, screen] of [
    [".js-lot-settings", "trade-center/lot-settings"],
    [".js-currency-lot-settings", "trade-center/currency-lot-settings"],
    [".js-stock-lot-settings", "trade-center/stock-lot-settings"],
  ] as const) {
    await tap(gear);
    expect([topOf()?.id, topOf()?.options]).toMatchObject([screen, { model: { id: 7 } }]);
    topOf()?.back();
    await everythingOpened();
  }
});

const groups = ["tradeCenter.businessGroups", "tradeCenter.itemGroups"] as const;

it.each([
  ["trade-center/sell", ["tradeCenter.userStockLots"], ".c-item__count", 3],
  ["trade-center", groups.slice(0, 1), "[data-category]", 1],
  ["trade-center", groups, "[data-category]", 0],
] as const)(
  "shows what else there is on %s without %j, and says why",
  async (id, refused, part, left) => {
    const answers = refused.map((pointer) => [pointer, [refusal("Closed"), script[pointer]?.[0]]]);
    client = await startApp({ ...script, ...Object.fromEntries(answers) });
    client.app.screens.main(id);
    await everythingOpened();
    expect([texts(".c-card")[0], shown(part).length]).toEqual([
      expect.stringMatching(/^Closed/),
      left,
    ]);
    shown(".js-load-again")[0]?.click();
    await everythingOpened();
    expect(texts(".js-load-again")).toEqual([]);
    expect(shown(part).length).toBeGreaterThan(left);
  },
);

it("tells the sale form what others ask, where anybody does", async () => {
  client.app.screens.main("trade-center/items-sell-grouped", { category: "food" });
  await everythingOpened();
  await tap(".js-items-lot[data-item-type-id='2']");
  expect(topOf()?.options).toMatchObject({ itemAmount: 9, lotCommission: 5 });
  expect(texts(".js-min-max")).toEqual(["First lot of this type in trade center"]);
  topOf()?.back();
  await everythingOpened();
  await tap(".js-items-lot[data-item-type-id='3']");
  expect(texts(".js-min-max")).toEqual([""]);
});
