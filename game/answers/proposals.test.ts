/*
 * Puts shareholders' proposals through the requests that a client sends, then checks purses,
 * shares, managers and archives in the world itself. Before each test a corporation is founded and
 * its shares are divided so that Irina alone holds more than half, which lets a single vote settle
 * most cases. The voting helper takes the first open proposal, which works because these tests
 * have one open at a time. Cases that depend on other holders move the shared clock ahead and then
 * send a request.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import type { Corporation } from "../world/corporation";
import { itemTypes } from "../world/item-types";
import type { Player } from "../world/player";

let clock: Town["clock"];
let phone: Town["phone"];
let irina: Player;
let anna: Player;
let corporation: Corporation;
let corporationId: number;

/** Irina has 600 of 1000 shares of a corporation, Anna 300, and one of the townspeople 100. */
beforeEach(async () => {
  // The parentheses make this an assignment to the variables above; a line that began with a brace
  // would be read as a block.
  ({ clock, phone, irina, anna } = await openTown("Irina"));
  await phone.call("business.createCorporation", { name_ru: "А", name_en: "Acme", logo: "a.png" });
  // The new corporation is the last in the world's list. Tests hold on to this object to look at
  // what their requests have changed.
  const founded = irina.world.corporations.at(-1);
  if (!founded) throw new Error("Nothing was founded");
  corporation = founded;
  corporationId = corporation.id;
  corporation.moveShares(300, irina, anna);
  corporation.moveShares(100, irina, irina.world.townsperson("Rosa"));
  // Later balances are reckoned from these 10000.50, so 9930.5 in a test means that 70 has been
  // set aside.
  await phone.call("business.corporationInvestZd", { corporationId, amount: "10000.50" });
});

const votes = () => phone.call("business.corporationVotes", { corporationId });

/**
 * Asks for the list anew each time, and throws when nothing is open, so that a test stops here and
 * not at a vote without an id.
 */
async function latest(): Promise<number> {
  const [proposal] = (await votes()).on_approval;
  if (!proposal) throw new Error("Nothing is under consideration");
  return proposal.id;
}

/**
 * The side completes the name of the request. The id is awaited first, so with nothing open the
 * promise rejects before a vote is sent.
 */
const vote = async (side: "Positive" | "Negative" = "Positive") =>
  phone.call(`business.proposeVote${side}`, { corporationId, solutionId: await latest() });

/** Lets minutes go by, with all that happens in them. */
async function wait(minutes: number) {
  // The clock moves before the request, which is therefore answered at the new time.
  clock.time += minutes * 60_000;
  await votes();
}

describe("a dividend", () => {
  const propose = (amount: string) =>
    phone.call("business.proposeDividents", { corporationId, amount, currency: "zd" });

  it("is set aside at once, and paid to the cent once most shares are for it", async () => {
    const before = [irina, anna].map(({ purse }) => purse.zd);
    await propose("0.07");
    // 1000 shares at 0.07 take 70 from the corporation while the vote is still open.
    expect(corporation.purse.zd).toBe(9930.5);
    await vote();
    // 600 × 0.07 = 42 and 300 × 0.07 = 21. The differences are compared as text with two decimals,
    // because subtracting floating-point numbers can leave tiny remainders.
    const gained = [irina, anna].map(({ purse }, index) => purse.zd - (before[index] ?? 0));
    expect(gained.map((zd) => zd.toFixed(2))).toEqual(["42.00", "21.00"]);
    const { dividends_info } = await phone.call("business.corporationDividends", {
      corporationId,
      limit: 3,
    });
    expect(dividends_info).toMatchObject([
      {
        CorporationSolution: { solution: { dividends_dollars: "0.07", zd_amount_reserved: "70" } },
      },
    ]);
  });

  it("comes back to the corporation when the shareholders don't want it", async () => {
    await propose("5");
    await vote("Negative");
    // The 5 × 1000 = 5000 that was set aside is back in full. Irina's 600 votes against are more
    // than half, so no waiting is needed.
    expect(corporation.purse.zd).toBe(10_000.5);
    expect((await votes()).archives).toMatchObject([{ result_voted: "rejected", vote_no: 600 }]);
  });

  it("can't be more than the corporation has", async () => {
    // 10.01 × 1000 = 10010, which is 9.50 more than there is. The refused proposal must not show
    // up among the open ones either.
    expect(await propose("10.01")).toMatchObject({ error: 1 });
    expect((await votes()).on_approval).toEqual([]);
  });
});

it("waits for those who could still change the outcome, and then goes by the votes", async () => {
  // Irina keeps 400 and Anna gets 500, so Irina's vote is no longer a majority and the proposal
  // stays open after it.
  corporation.moveShares(200, irina, anna);
  // Luck no longer varies between runs. Rosa's 100 shares turn up against the proposal further
  // down.
  irina.world.luck = () => 0.9;
  await phone.call("business.proposeEmmision", { corporationId, amount: 100 });
  await vote();
  expect((await votes()).on_approval).toMatchObject([{ vote_yes: 400, can_voted: false }]);
  // Irina has voted already, as `can_voted` says, so a second vote is refused.
  expect(await vote()).toMatchObject({ error: 1 });
  await wait(2);
  expect((await votes()).on_approval).toMatchObject([{ vote_no: 100 }]);
  await wait(10);
  // Anna's 500 shares never vote. After twelve minutes in all, 400 for against 100 is enough,
  // though 400 is less than half of all shares.
  expect((await votes()).archives).toMatchObject([{ result_voted: "approved" }]);
  // The 100 new shares are spread by holding: Anna has half of the 1000 and gets 50 of them.
  expect([corporation.shares, corporation.sharesOf(anna)]).toEqual([1100, 550]);
});

it("makes at most three shareholders managers, and never dismisses the last one", async () => {
  const call = (way: "Up" | "Down", { id: userId }: Player) =>
    phone.call(`business.proposeChangeManager${way}`, { corporationId, userId });
  // Irina is the only manager at this point, so the refusal comes at the proposal and not at a
  // vote.
  expect(await call("Down", irina)).toMatchObject({ error: 1 });
  await call("Up", anna);
  await vote();
  expect(corporation.managers).toEqual([irina, anna]);
  // The same request is accepted now that Anna would remain. Irina can still vote on it with her
  // shares.
  await call("Down", irina);
  await vote();
  expect(corporation.managers).toEqual([anna]);
});

it("closes a company, whose money and things go to the corporation", async () => {
  const [company] = irina.world.companies;
  if (!company) throw new Error("There are no companies");
  // The company changes hands directly, without a request.
  company.owner = corporation;
  company.stock.add(itemTypes.piano, 3);
  // Two of the three pianos are on the market when the company closes, and the count of 3 at the
  // end includes them.
  irina.world.itemMarket.offer(company, itemTypes.piano, 2, { currency: "zd", amount: 10 });
  const { zd } = company.purse;
  await phone.call("business.proposeCorpCompanyClose", { corporationId, companyId: company.id });
  await vote();
  expect(corporation.purse.zd).toBe(10_000.5 + zd);
  expect(corporation.stock.count(itemTypes.piano)).toBe(3);
  expect(irina.world.companies).not.toContain(company);
});

describe("an offer for somebody's shares", () => {
  const offer = (holder: Player, price: string) =>
    phone.call("business.proposeStocksBuyout", {
      corporationId,
      shareholderId: holder.id,
      currency: "zd",
      price,
      stockCount: corporation.sharesOf(holder),
    });

  it("is for their holder alone to answer, and takes the buyer's money", async () => {
    const [bought, paid] = [anna.purse.zd, irina.purse.zd];
    irina.world.shareMarket.offer(anna, corporation, 50, { currency: "zd", amount: 1 });
    await offer(anna, "2.50");
    // Irina made the offer, and even her 600 shares don't let her answer it.
    expect(await vote()).toMatchObject({ error: 1 });
    // Anna answers on the proposal itself, since the phone is signed in as Irina.
    corporation.proposals[0]?.vote(anna, true);
    // 300 shares at 2.50 make 750, which leaves one purse and arrives whole in the other.
    expect([anna.purse.zd - bought, paid - irina.purse.zd]).toEqual([750, 750]);
    expect(corporation.sharesOf(irina)).toBe(900);
    // Fifty of the shares just sold were also on the market, so that lot has to disappear.
    expect(irina.world.shareMarket.lots.of(anna)).toEqual([]);
  });

  it("is refused by townspeople who are offered too little, and so costs nothing", async () => {
    const rosa = irina.world.townsperson("Rosa");
    const { zd } = irina.purse;
    // The corporation's money comes to 10000.50 / 1000 = 10.0005 a share: 9.99 lies just below
    // that, and 10.01 just above.
    await offer(rosa, "9.99");
    await wait(2);
    expect([irina.purse.zd, corporation.sharesOf(rosa)]).toEqual([zd, 100]);
    await offer(rosa, "10.01");
    await wait(2);
    expect(corporation.sharesOf(rosa)).toBe(0);
  });
});
