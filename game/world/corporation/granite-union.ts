/*
 * Sets up a corporation that already has companies, money, goods, shareholders and decided votes.
 * It goes through the same proposals as play does, so the order counts: the purse must be filled
 * before dividends are proposed, and the shares handed out before anybody votes.
 */
import type { Company } from "../company";
import { Corporation } from "../corporation";
import { itemTypes } from "../item-types";
import type { Player } from "../player";
import { dividend, newManager, newName, newShares } from "./plans";

/** Gives a player a corporation of their own, with a past, and a part in that of others. */
export function foundGraniteUnion(founder: Player): void {
  const { world, city } = founder;
  const facts = { name: "Granite Union", logo: "granite.png", city, founder };
  const corporation = new Corporation(world, { ...facts, id: world.corporations.length + 1 });
  world.corporations.push(corporation);
  for (const company of world.companies)
    if (["Skyline Works", "Stone & Daughters"].includes(company.name)) company.owner = corporation;
  world.bank.pay(corporation.purse, { currency: "zd", amount: 240_000 });
  world.bank.pay(corporation.purse, { currency: "zg", amount: 350 });

  // The first of its companies in the order of the world's list; it can be found only because the
  // owners were set above.
  const [busiest] = corporation.companies;
  if (busiest) hireBots(busiest, corporation);
  for (const [type, count] of [
    [itemTypes.permit, 1],
    [itemTypes.bread, 240],
    [itemTypes.bookshelf, 6],
  ] as const)
    corporation.stock.add(type, count);

  const [greta, oskar] = [world.townsperson("Greta"), world.townsperson("Oskar")];
  // Leaves the founder 630 of 1,000 shares, more than half, so that each vote of theirs below
  // decides at once. The first dividend takes 12,500 from the purse, the second 100.
  corporation.moveShares(250, founder, greta);
  corporation.moveShares(120, founder, oskar);
  corporation
    .propose(founder, dividend(corporation, { currency: "zd", amount: 12.5 }))
    .vote(founder, true);
  corporation
    .propose(founder, dividend(corporation, { currency: "zg", amount: 0.1 }))
    .vote(founder, true);
  // 630 against is at least half, so this is rejected on the spot and the cost of the name goes
  // back to the purse.
  corporation.propose(greta, newName(corporation, "Greta & Friends")).vote(founder, false);
  corporation.propose(founder, newManager(corporation, greta)).vote(founder, true);
  // Stays open, as the founder doesn't vote here, and the 370 shares of the other two can't decide
  // it alone.
  corporation.propose(oskar, newShares(corporation, 500));

  const [harbourTrust] = world.corporations;
  // Needs a corporation founded earlier, in which this holder has at least 150 shares.
  harbourTrust?.moveShares(150, world.townsperson("Captain Brandt"), founder);
}

/** Both do something at once, and go on with every minute. */
function hireBots({ bots, staff, production }: Company, { stock }: Corporation): void {
  const resources = production.recipe.needs.map(([type]) => type);
  for (const type of resources) stock.add(type, 1_000);
  staff.level = 2;
  bots.hireAccountant();
  bots.keepBalance(60_000);
  bots.hireLogistician();
  bots.teachLogistician();
  bots.keepResources(new Map(resources.map(({ id }) => [id, 2_500])));
}
