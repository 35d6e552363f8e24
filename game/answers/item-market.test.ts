/*
 * Plays the market of items through the phone of one player in a town, and checks the replies
 * against her purse and stock. Time passes only where a test moves the clock, and luck is fixed
 * where townspeople should buy. The small helpers trade bread in one currency, so most tests
 * differ only in amounts and prices.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import { itemTypes } from "../world/item-types";
import { materials } from "../world/materials";

let town: Town;
// Tests change luck, language, stock and time, so each starts in a newly opened town.
beforeEach(async () => {
  town = await openTown("Irina");
});

const minute = 60_000;
const { bread } = itemTypes;

/** All the money in the world, in cents; none may appear or be lost. */
const wealth = ({ irina: { world } }: Town) =>
  [...world.players, ...world.townspeople, ...Object.values(world.cities)].reduce(
    (sum, { purse }) => sum + Math.round(100 * purse.zd),
    0,
  );

/**
 * The currency is part of the choice, so lots of bread in another currency don't show here.
 */
const breadOnOffer = async ({ phone }: Town) => {
  const choice = { currency: "dadizuro", itemTypeId: bread.id };
  return phone.call("tradeCenter.lotsOffer", choice);
};

/**
 * The number may be text, which lets a test send a fraction such as "1.5". A corporationId of 0
 * means that the player buys for herself.
 */
const buys = async ({ phone }: Town, exchangeId: number, number: number | string) =>
  phone.call("tradeCenter.buyLot", { exchangeId, number, corporationId: 0 });

const puts = async ({ phone }: Town, amount: number, price: string) =>
  phone.call("tradeCenter.createLot", {
    itemTypeId: bread.id,
    amount,
    price,
    currency: "dadizuro",
  });

it("sells what the lists promise, to the cent", async () => {
  const { phone, irina } = town;
  const { exchanges } = await phone.call("tradeCenter.lotsList", { category: "food" });
  const listed = exchanges.find(({ id }) => id === bread.id)?.lots.dadizuro;
  const { offers, item_info } = await breadOnOffer(town);
  const [lot] = offers;
  if (!lot) throw new Error("Nobody sells bread");
  // Two requests must agree: the lowest price in the list is that of the first offer, because
  // offers come cheapest first when no sorting is asked for.
  expect([listed, item_info.type_alias]).toEqual([
    expect.objectContaining({ min_price: lot.price, count: offers.length }),
    "food",
  ]);
  // Prices are compared as numbers; as text "10.00" would come before "9.00".
  expect(offers.map(({ price }) => Number(price)).toSorted((a, b) => a - b)).toEqual(
    offers.map(({ price }) => Number(price)),
  );

  // Taken before the first attempt, so the sums below also prove that the refused purchases cost
  // nothing.
  const [{ zd }, all, had] = [irina.purse, wealth(town), irina.stock.count(bread)];
  // None, less than none, a fraction, and one more than the lot holds.
  for (const count of [0, -1, "1.5", lot.number + 1])
    expect(await buys(town, lot.id, count)).toMatchObject({ error: 1 });
  expect(await buys(town, lot.id, 3)).not.toHaveProperty("error");
  expect([irina.purse.zd, irina.stock.count(bread)]).toEqual([zd - 3 * Number(lot.price), had + 3]);
  // What the buyer pays must land in another purse that wealth counts, or the total would fall.
  expect(wealth(town)).toBe(all);

  // The lot keeps its id after a partial sale and only shrinks.
  const rest = (await breadOnOffer(town)).offers.find(({ id }) => id === lot.id);
  expect(rest?.number).toBe(lot.number - 3);
});

it("takes a fee for a lot, and for a better price only what is more", async () => {
  const { phone, irina } = town;
  irina.stock.add(bread, 10);
  const { zd, zg } = irina.purse;
  const had = irina.stock.count(bread);
  await puts(town, 10, "4");
  // The fee is 5 percent of 10 × 4, so 2. The bread leaves the stock as soon as it is on offer.
  expect([irina.purse.zd, irina.stock.count(bread)]).toEqual([zd - 2, had - 10]);
  const { exchanges, commission } = await phone.call("tradeCenter.userLots", {});
  expect([commission, exchanges]).toMatchObject([5, [{ number: 10, price: "4.00" }]]);
  const exchangeId = exchanges[0]?.id ?? 0;
  // At 5 the fee would be 2.5, of which 2 are paid, so 0.5 is added. Going down to 3 costs nothing
  // and gives nothing back.
  for (const price of [5, 3])
    await phone.call("tradeCenter.editLot", { exchangeId, price, currency: "dadizuro" });
  expect(irina.purse.zd).toBe(zd - 2.5);
  // In another currency the fee is due in full: 5 percent of 10 × 1 is 0.5.
  await phone.call("tradeCenter.editLot", { exchangeId, price: 1, currency: "zgold" });
  expect(irina.purse.zg).toBe(zg - 0.5);
});

it("finds buyers for a fair price after a while, tells the seller, and leaves what is too dear", async () => {
  const { phone, irina, clock } = town;
  // With luck fixed, whether somebody buys depends on the price alone and the test gives the same
  // result each time.
  irina.world.luck = () => 0.39;
  irina.stock.add(bread, 10);
  irina.mailbox.empty();
  await puts(town, 5, "15.5");
  await puts(town, 5, "40");
  // Read after both lots are up, so their fees don't blur the proceeds: 5 × 15.5 is 77.5.
  const { zd } = irina.purse;
  const all = wealth(town);
  clock.time += minute;
  expect((await phone.call("tradeCenter.userLots", {})).exchanges).toMatchObject([
    { price: "40.00", number: 5 },
  ]);
  expect([irina.purse.zd, wealth(town), irina.news.unread]).toEqual([zd + 77.5, all, 1]);
});

it("finds buyers among people who own a lot already", async () => {
  const { phone, irina, clock } = town;
  const { itemMarket, townspeople } = irina.world;
  irina.world.luck = () => 0.39;
  // Gives everybody in town one of each material, so that buyers are tested who already have many
  // kinds of things.
  for (const { stock } of townspeople) for (const type of materials) stock.add(type);
  irina.stock.add(itemTypes.piano);
  itemMarket.offer(irina, itemTypes.piano, 1, { currency: "zd", amount: 1 });
  clock.time += minute;
  expect((await phone.call("tradeCenter.userLots", {})).exchanges).toEqual([]);
});

it("keeps a lot for its seller when its time has run out, until it has a new price", async () => {
  const { phone, irina, clock } = town;
  irina.stock.add(bread, 1);
  await puts(town, 1, "400");
  // Eight days are enough, since a lot with a new price shows seven days left below.
  clock.time += 8 * 24 * 60 * minute;
  const [lot] = (await phone.call("tradeCenter.userLots", {})).exchanges;
  expect(lot?.expired).toBe(true);
  await phone.call("tradeCenter.editLot", {
    exchangeId: lot?.id ?? 0,
    price: 300,
    currency: "dadizuro",
  });
  expect((await phone.call("tradeCenter.userLots", {})).exchanges).toMatchObject([
    { expired: false, time_left_days: 7 },
  ]);
});

it("lists what can be sold, without what is worn", async () => {
  const { phone, irina } = town;
  const { categories } = await phone.call("tradeCenter.availableItemGroups", {});
  // The group may be missing altogether or be empty; both pass.
  expect(Object.keys(categories.Protection ?? {})).toEqual([]);
  const { items } = await phone.call("tradeCenter.availableItems", { category: "jewelry" });
  expect(items.map(({ name, count }) => [name, count])).toEqual([
    ["Signet ring", irina.stock.spare(itemTypes.ring)],
  ]);
});

it("names what is traded in the player's language", async () => {
  const { phone, irina } = town;
  irina.locale = "deu";
  const { categories } = await phone.call("tradeCenter.businessGroups", {});
  // The titles of groups are keys of the reply, so they change with the language, while the keys
  // inside stay the same.
  expect(categories).toEqual({ "Geld und Aktien": { currencies: "Währung", shares: "Aktien" } });
  expect(await phone.call("tradeCenter.lotsList", { category: "food" })).toMatchObject({
    type: "Essen",
  });
});
