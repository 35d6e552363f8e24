/*
 * Trades currency and shares through the client's requests and checks who ends up with what. The
 * currency tests also add up all the money in the world before and after, to show that a trade
 * moves it without creating or losing any. Fixed luck and clock steps make the town buy the
 * player's lots.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import type { Player } from "../world/player";

let town: Town;
// A new town for each test, so trades and changed luck don't carry over.
beforeEach(async () => {
  town = await openTown("Irina");
});

const minute = 60_000;

/** All the money in the world, in cents; none may appear or be lost. */
const wealth = ({ irina: { world } }: Town) =>
  (["zd", "zg"] as const).map((currency) => {
    // Money on offer has left its owner's purse and lies in the till of the lot, so the tills
    // belong to the sum.
    const tills = world.currencyMarket.lots.onOffer.map(({ till }) => till);
    const people = [...world.players, ...world.townspeople, ...Object.values(world.cities)];
    const purses = [...people, ...world.companies, ...world.corporations].map(({ purse }) => purse);
    // Each amount is rounded to whole cents before adding, so floating-point remainders can't pile
    // up into a false difference.
    const all = [...tills, ...purses, world.bank].map((one) => Math.round(100 * one[currency]));
    return all.reduce((sum, cents) => sum + cents);
  });

/**
 * Copies the two numbers, as the purse itself changes with the trade.
 */
const purse = ({ purse: { zd, zg } }: Player) => ({ zd, zg });

// Type 1 buys zg for zd, type 2 buys zd for zg. The number is the amount received in both cases.
it.each([
  ["zGold", 1, "2.50"],
  ["dAdizuro", 2, "240.30"],
] as const)("changes money into %s at the rate of the lot", async (_, type, number) => {
  const { phone, irina } = town;
  const [before, all] = [purse(irina), wealth(town)];
  const { offers } = await phone.call("tradeCenter.currencyLotsByType", { type });
  const [lot] = offers;
  if (!lot) throw new Error("Nobody changes money");
  await phone.call("tradeCenter.buyCurrencyLot", { exchangeId: lot.id, number });
  const rate = lot.price;
  // The rate is the price of one zg in zd. At a rate of 120, 2.50 zg would cost 300 zd, and 240.30
  // zd would cost 2.0025 zg. Such fractions are why the payment is compared more loosely than the
  // amount received.
  const cost = type === 1 ? Number(number) * rate : Number(number) / rate;
  const [got, paid] = type === 1 ? (["zg", "zd"] as const) : (["zd", "zg"] as const);
  expect(irina.purse[got] - before[got]).toBeCloseTo(Number(number), 5);
  expect(before[paid] - irina.purse[paid]).toBeCloseTo(cost, 1);
  expect(wealth(town)).toEqual(all);
});

it("never gives more than the lot has, nor anything for nothing", async () => {
  const { phone, irina } = town;
  const { offers } = await phone.call("tradeCenter.currencyLotsByType", { type: 1 });
  const [lot] = offers;
  const before = purse(irina);
  // Zero, a negative number, exponent notation and one more than the lot holds must each be
  // refused.
  for (const number of ["0.00", "-1", "1e3", String(Number(lot?.number) + 1)])
    expect(
      await phone.call("tradeCenter.buyCurrencyLot", { exchangeId: Number(lot?.id), number }),
    ).toMatchObject({ error: 1 });
  expect(purse(irina)).toEqual(before);
});

it("sells nothing at a price that the buyer hasn't seen", async () => {
  const { phone, irina, marek } = town;
  const { currencyMarket } = irina.world;
  const [before, gold] = [purse(irina), { currency: "zg", amount: 10 } as const];
  currencyMarket.offer(marek, gold, 50);
  // Marek's rate of 50 is meant to put his lot first in the list; the change below needs the lot
  // to be his.
  const [seen] = (await phone.call("tradeCenter.currencyLotsByType", { type: 1 })).offers;
  const exchangeId = Number(seen?.id);
  // The price rises after Irina has seen the list. Her request carries no price, just the id and
  // the amount, so the refusal has to rest on what she was shown before.
  currencyMarket.change(marek, exchangeId, 500);
  expect(
    await phone.call("tradeCenter.buyCurrencyLot", { exchangeId, number: "10.00" }),
  ).toMatchObject({ error: 1 });
  expect(purse(irina)).toEqual(before);
});

it("sells the player's money after a while, if the rate is fair", async () => {
  const { phone, irina, clock } = town;
  // With this luck the lot at 118 is sold and the one at 500 stays, so the rate makes the
  // difference.
  irina.world.luck = () => 0.39;
  const all = wealth(town);
  const { zd } = irina.purse;
  for (const price of [118, 500])
    await phone.call("tradeCenter.createCurrencyLot", { amount: "10.00", price, type: "zg" });
  expect(await phone.call("tradeCenter.userCurrencyLots", {})).toMatchObject({
    offers: [
      { price: 118, time_left_days: 7 },
      { price: 500, expired: false },
    ],
  });
  clock.time += 5 * minute;
  const { offers } = await phone.call("tradeCenter.userCurrencyLots", {});
  expect(offers.map(({ price }) => price)).toEqual([500]);
  // 10 zg at 118 bring 1180 zd, and the sale leaves one unread piece of economic news.
  expect([irina.purse.zd - zd, irina.news.unreadByGroup.economics]).toEqual([1180, 1]);
  expect(wealth(town)).toEqual(all);
});

it("gives shares for their price, and takes them again", async () => {
  const { phone, irina, clock } = town;
  // Part of a name is enough to find the corporation, here "Hearth & Home".
  const { exchanges } = await phone.call("tradeCenter.stocksByCorporation", { itemName: "hear" });
  const [hearth] = exchanges;
  if (!hearth) throw new Error("Nobody sells shares");
  const corporationId = hearth.corporation.id;
  const place = { corporationId, currency: "dadizuro" };
  const { offers } = await phone.call("tradeCenter.lotsOfferShares", place);
  const [lot] = offers;
  const before = purse(irina);
  await phone.call("tradeCenter.buySharesLot", { exchangeId: Number(lot?.id), number: 3 });
  expect(before.zd - irina.purse.zd).toBeCloseTo(3 * Number(lot?.price), 5);

  const offer = { ...place, amount: 2, price: "5000.00" };
  await phone.call("tradeCenter.createStockLot", offer);
  // Irina has 3 shares and 2 are already on offer, so a second lot of 2 is refused.
  expect(await phone.call("tradeCenter.createStockLot", offer)).toMatchObject({ error: 1 });
  const own = async () => (await phone.call("tradeCenter.userStockLots", {})).exchanges;
  // Eight days are more than a lot lasts. It then stays in the owner's list, marked as expired.
  clock.time += 8 * 24 * 60 * minute;
  const [expired] = await own();
  expect(expired).toMatchObject({ number: 2, expired: true, name: "Hearth & Home" });

  const { zg } = irina.purse;
  irina.world.luck = () => 0.39;
  const change = { exchangeId: Number(expired?.id), price: "0.25", currency: "zgold" };
  // A new price and currency put the expired lot back on offer, without creating another one.
  await phone.call("tradeCenter.editStockLot", change);
  expect(await own()).toMatchObject([{ price: "0.25", currency: "zgold", expired: false }]);
  clock.time += 5 * minute;
  expect(await own()).toEqual([]);
  // 2 shares at 0.25 zg bring 0.5 zg, and 1 of the 3 shares bought is left.
  expect([irina.purse.zg - zg, irina.world.corporation(corporationId).sharesOf(irina)]).toEqual([
    0.5, 1,
  ]);
});

it("offers nobody their own lots", async () => {
  const { phone } = town;
  // Counts the lots offered to this player by currency. Her own new lot must leave the counts as
  // they were.
  const counts = async () => {
    const { exchanges } = await phone.call("tradeCenter.currencyLotsList", {});
    return exchanges.map(({ currencyexchange }) => currencyexchange.count);
  };
  const before = await counts();
  await phone.call("tradeCenter.createCurrencyLot", { amount: "1", price: "500", type: "zg" });
  expect(await counts()).toEqual(before);
});
