/*
 * Plays thousands of random actions on a small world and checks after each that money and goods
 * only change hands. Wealth is snapshotted for every holder before and after an action, as whole
 * cents and item counts. A refused action must change nobody's wealth; an accepted one must keep
 * the total, except where a company is founded, and may not take from holders the player has no
 * say over unless they were paid. All chance comes from one seeded sequence, so a failing round
 * can be repeated.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import type { City } from "../world/city";
import { Company } from "../world/company";
import { Corporation } from "../world/corporation";
import { foundCorporation } from "../world/corporation/founding";
import { itemTypes } from "../world/item-types";
import { Player } from "../world/player";
import { addReadyMadePlayers } from "../world/ready-made";
import { Refusal } from "../world/refusal";
import type { Trader } from "../world/trader";
import { World } from "../world/world";
import { answer } from ".";

type Holder = Player | Company | Corporation | City;

/** Cents by their currency, and goods by the ids of their types. */
type Wealth = Readonly<Record<string, number>>;

const foundings = [
  "business.createCompany",
  "business.createCorporationCompany",
  "cityHall.createCompany",
] as const;

/** Ends companies, some of them twice. */
const endings = ["business.proposeCorpCompanyClose", "business.proposeVotePositive"] as const;

/**
 * The endings stand here three times, which makes them 6 of the 29 entries and so likelier to be
 * drawn. The vote for a proposal is needed as often as the proposal itself, or few closings would
 * go through.
 */
const actions = [
  ...[...foundings, ...endings, ...endings, ...endings],
  "business.createCorporation",
  "business.addFundsZd",
  "business.takeFundsZd",
  "business.corporationInvestZd",
  "business.moveItemsToCompany",
  "business.moveItemsToUser",
  "business.company.transfer",
  "business.setManager",
  "business.upLevel",
  "business.upStorageLevel",
  "business.proposeDividents",
  "business.proposeEmmision",
  "business.proposeStocksBuyout",
  "business.proposeVoteNegative",
  "tradeCenter.createLot",
  "tradeCenter.createLotCompany",
  "tradeCenter.createLotCorporation",
  "tradeCenter.buyLot",
  "tradeCenter.buyLotCompany",
  "tradeCenter.editLot",
] as const;

const holdersIn = ({ players, townspeople, companies, corporations, cities }: World): Holder[] => [
  ...[...players, ...townspeople, ...companies, ...corporations],
  ...Object.values(cities),
];

/**
 * Adds up counts that share a key. Rounding after each addition removes the noise of fractions:
 * 0.29 times 100 gives 28.999999999999996, which becomes 29.
 */
function sumOf(parts: readonly (readonly [what: string | number, count: number])[]): Wealth {
  const total: Record<string, number> = {};
  for (const [what, count] of parts) total[what] = Math.round((total[what] ?? 0) + count);
  return total;
}

/**
 * Purses count in whole units with fractions, so times 100 gives cents.
 */
const moneyIn = ({ zd, zg }: { readonly zd: number; readonly zg: number }) =>
  [
    ["zd", 100 * zd],
    ["zg", 100 * zg],
  ] as const;

/** What lies on the market is still its seller's. */
function wealthOf(holder: Holder, { itemMarket }: World): Wealth {
  // A lot's goods have left the seller's stock, so without them putting something up for sale
  // would look like a loss.
  const lots = itemMarket.lots.of(holder as Trader);
  const goods = [holder.stock, ...lots.map((lot) => lot.goods)].flatMap(({ things }) => things);
  return sumOf([
    ...moneyIn(holder.purse),
    ...goods.map(({ type, quantity }) => [type.id, quantity] as const),
  ]);
}

/**
 * Keyed by the holders themselves, so the same holder can be found in the snapshots before and
 * after an action.
 */
const wealthIn = (world: World): ReadonlyMap<Holder, Wealth> =>
  new Map(holdersIn(world).map((holder) => [holder, wealthOf(holder, world)]));

/** All that there is, with what the game has taken and what is set aside for proposals. */
function totalIn({ bank, corporations }: World, wealth: ReadonlyMap<Holder, Wealth>): Wealth {
  // Only proposals still undecided count, as their cost is in no purse meanwhile. A proposal
  // without a cost adds nothing.
  const reserves = corporations
    .flatMap(({ proposals }) => proposals)
    .flatMap(({ isApproved, plan }) => (isApproved === undefined && plan.cost) || [])
    .map(({ price }) => [price.currency, 100 * price.amount] as const);
  const owned = [...wealth.values()].flatMap((own) => Object.entries(own));
  return sumOf([...moneyIn(bank), ...reserves, ...owned]);
}

/**
 * Follows a company up to its owner, so a corporation's managers and shareholders, or a city's
 * mayor, also decide over the companies it owns. One share is enough. It is deliberately wide: it
 * tells whose wealth an action may lower.
 */
function decides(player: Player, holder: Holder): boolean {
  if (holder instanceof Company)
    return holder.manager === player || (!!holder.owner && decides(player, holder.owner));
  if (holder instanceof Corporation)
    return holder.managers.includes(player) || holder.sharesOf(player) > 0;
  return holder instanceof Player ? holder === player : holder.government.mayor === player;
}

it("neither makes nor loses anything, whatever players do with companies and lots", async () => {
  let seed = 4;
  const luck = () => {
    // A multiplicative generator: from seed 4 the first draw is 193084 / 2147483647, about
    // 0.00009, and the second about 0.34. The seed never becomes 0 or reaches the modulus, so
    // draws lie strictly between 0 and 1, and the products are small enough to stay exact.
    seed = (seed * 48_271) % 2_147_483_647;
    return seed / 2_147_483_647;
  };
  // An empty list gives undefined in spite of the cast, which is why callers use ?. and fall back
  // to "0".
  const one = <Choice>(choices: readonly Choice[]) =>
    choices[Math.floor(luck() * choices.length)] as Choice;
  const idOf = (choices: readonly { readonly id: number }[]) => String(one(choices)?.id ?? 0);
  const few = () => String(Math.floor(luck() * 12));

  // The game's own chance draws from the same sequence, so one more or one fewer draw anywhere
  // changes everything after it.
  vi.spyOn(Math, "random").mockImplementation(luck);
  onTestFinished(() => void vi.restoreAllMocks());
  // The clock stands still, so the outcome doesn't depend on when the test runs.
  const world = new World(() => Date.UTC(2024, 4, 14, 12));
  const players = addReadyMadePlayers(world);
  // Every player starts with money, a corporation with bread and cash, and a fellow shareholder,
  // so that trades, investments and votes have something to work on.
  for (const [index, player] of players.entries()) {
    player.level = 30;
    for (const kind of ["zd", "zg"] as const) player.receive({ kind, amount: 20_000 });
    foundCorporation(player, `Trust ${index}`, "trust.png");
    const corporation = world.corporations.at(-1);
    if (!corporation) throw new Error("Nothing was founded");
    corporation.stock.add(itemTypes.bread, 50);
    player.purse.pay(corporation.purse, { currency: "zd", amount: 10_000 });
    corporation.moveShares(300, player, one(players.filter((other) => other !== player)));
  }

  // Fills in every field that some action reads; each handler picks its own. Blank and 44-letter
  // names, zero amounts and strangers' ids are mixed in so that refusals occur as well.
  const optionsFor = (player: Player) => {
    const own = world.companies.filter((company) => decides(player, company));
    const { lots } = world.itemMarket;
    // A few companies at a time, so that much befalls each of them.
    const company = one(luck() < 0.7 ? own.slice(-5) : world.companies);
    // The company's own corporation is preferred, so that the two ids often fit together.
    const corporation =
      company?.owner instanceof Corporation ? company.owner : one(world.corporations);
    const { things } = one([player, company ?? player, corporation]).stock;
    return {
      type: String(1 + Math.floor(luck() * 8)),
      name: one(["Mill", " ", "Mill".repeat(11)]),
      name_en: one(["Trust", "Union", "", "Mill".repeat(11)]),
      currency: one(["dadizuro", "zgold", "zd", "zg"]),
      companyId: String(company?.id ?? 0),
      corporationId: String(corporation.id),
      solutionId: idOf(corporation.proposals.filter(({ isApproved }) => isApproved === undefined)),
      itemTypeId: String(one(things)?.type.id ?? 0),
      exchangeId: idOf(luck() < 0.3 ? lots.of(player) : lots.onOffer),
      managerId: idOf(players),
      shareholderId: idOf(players),
      amount: few(),
      number: few(),
      quantity: few(),
      price: few(),
    };
  };

  const done = new Set<string>();
  let before = wealthIn(world);
  for (let round = 0; round < 2_500; round += 1) {
    const player = one(players);
    const pointer = one(actions);
    const options = optionsFor(player);
    // Taken before the action, because a transfer or a closing can change who decides over what.
    const own = new Set(holdersIn(world).filter((holder) => decides(player, holder)));
    // This reads the bank and the open proposals as they are now, so it too must come before the
    // answer.
    const total = totalIn(world, before);
    const what = `${round}: ${player.name} ${pointer} ${JSON.stringify(options)}`;
    const visitor = { world, player, locale: "eng", isUpToDate: true, signIn() {}, signOut() {} };
    // A rejection becomes a value here: a Refusal is an expected outcome, and any other error is
    // thrown again below.
    const failure = await answer({ pointer, options }, visitor).catch((error: unknown) => error);
    const after = wealthIn(world);
    if (failure instanceof Refusal) {
      // Compares all wealth in order, so an extra or vanished holder would show too. The old
      // snapshot stays valid, and the loop goes on with it.
      expect(JSON.stringify([...after.values()]), what).toBe(JSON.stringify([...before.values()]));
      continue;
    }
    if (failure instanceof Error) throw failure;
    done.add(pointer);
    // New companies come with supplies.
    if (!foundings.some((founding) => founding === pointer))
      expect(totalIn(world, after), what).toEqual(total);
    for (const [holder, { zd = 0, zg = 0, ...goods }] of before) {
      const now = after.get(holder) ?? {};
      // Someone whose lot is bought loses goods but gains money: 3 loaves fewer and 6 zd more is a
      // sale, not a loss.
      const isPaid = (now.zd ?? 0) > zd || (now.zg ?? 0) > zg;
      if (own.has(holder) || isPaid) continue;
      const kept = Object.entries({ zd, zg, ...goods });
      // Reached only when something has shrunk, so the comparison below is bound to fail; it is
      // made to show what differs and whose it is. A holder that is gone counts as having nothing.
      if (kept.some(([kind, count]) => (now[kind] ?? 0) < count))
        expect(now, `${what}: ${holder.name}`).toEqual({ zd, zg, ...goods });
    }
    before = after;
  }
  // There are 25 different actions, so at least 13 must have succeeded once. Otherwise the rounds
  // would mostly have tested refusals.
  expect(done.size).toBeGreaterThan(new Set(actions).size / 2);
});
