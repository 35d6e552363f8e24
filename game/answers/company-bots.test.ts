/*
 * Tries the two bots of a corporation's company, the accountant for money and the logistician for
 * goods. Bots act as time passes: a test changes purses or stocks, moves the clock on by a minute,
 * and reads what the next request finds. Settings take effect at once, without waiting for that
 * minute. The tests share one company and its corporation, which are set up anew each time with
 * Irina as the only manager.
 */
import { beforeEach, expect, it } from "vitest";
import { accountant, logistician } from "../../client/scripts/requests/replies/company-bots";
import { openTown, type Town } from "../test-device";
import type { Company } from "../world/company";
import type { Corporation } from "../world/corporation";

let town: Town;
let corporation: Corporation;
let company: Company;

/** A shipyard, which makes knives of steel, and whose corporation can pay for bots. */
beforeEach(async () => {
  town = await openTown("Irina");
  const { world } = town.irina;
  company = world.companies.find(({ name }) => name === "Anchor Yard") as Company;
  corporation = company.owner as Corporation;
  // Irina has to be a manager to give the bots orders; the last test takes this away again.
  corporation.managers = [town.irina];
  // Bots are paid for in zg from the corporation's purse, and 100 is enough for what these tests
  // hire and teach.
  world.bank.pay(corporation.purse, { currency: "zg", amount: 100 });
});

const companyId = () => ({ companyId: company.id });
const hire = (botType: string) => town.phone.call("business.hireBot", { ...companyId(), botType });

/**
 * Moves the clock first and asks afterwards, so that the reply already shows the minute's work.
 */
async function nextMinute() {
  town.clock.time += 60_000;
  return town.phone.call("business.companyInfo", companyId());
}

/**
 * Pays the bank, so that the company's balance drops while the corporation's purse stays
 * untouched.
 */
const spend = (amount: number) =>
  company.purse.pay(town.irina.world.bank, { currency: "zd", amount });

it("keeps the balance up for as long as its accountant works", async () => {
  // Starts the company at zero, so the whole balance must come from the corporation.
  spend(company.purse.zd);
  const { zd, zg } = corporation.purse;
  await hire(accountant);
  await town.phone.call("business.updateAccountant", { ...companyId(), sum: "2500.50" });
  // Setting the sum fills the purse at once: 2500.50 leaves the corporation, and 25 zg have gone
  // for the hiring.
  expect([company.purse.zd, corporation.purse.zd, corporation.purse.zg]).toEqual([
    2500.5,
    zd - 2500.5,
    zg - 25,
  ]);

  spend(600);
  // Down to 1900.50 after the spending, the company is brought back to its full sum.
  expect((await nextMinute()).company.zd_balance).toBe(2500.5);
  // Leaves the corporation just 10. After the next 100 the company has 2400.50, and the accountant
  // can add no more than those 10, which makes 2410.50.
  corporation.purse.pay(town.irina.purse, { currency: "zd", amount: corporation.purse.zd - 10 });
  spend(100);
  expect((await nextMinute()).company.zd_balance).toBe(2410.5);

  await town.phone.call("business.toggleActive", { ...companyId(), botType: accountant });
  // The corporation has money again, so a balance that stays put shows that the bot is off, not
  // that funds are short.
  town.irina.purse.pay(corporation.purse, { currency: "zd", amount: 1000 });
  const { company: record, companyBots } = await nextMinute();
  expect([record.zd_balance, companyBots?.[accountant]?.is_active]).toEqual([2410.5, false]);
});

it("brings products to the corporation, and from the second level on resources back", async () => {
  const { product, needs } = company.production.recipe;
  const [steel] = needs[0] ?? [];
  if (!steel) throw new Error("A shipyard needs steel");
  // A logistician can't be taught in a company of the first level, so this has to come before the
  // lesson below.
  company.staff.level = 2;
  // Removes the company's own steel, so that what is counted later has come from the corporation.
  company.stock.useUp(steel, company.stock.spare(steel));
  company.stock.add(product, 3);
  corporation.stock.add(steel, 50);
  await hire(logistician);
  await nextMinute();
  expect([company.stock.count(product), corporation.stock.count(product)]).toEqual([0, 3]);

  const keep = (count: string) =>
    town.phone.call("business.updateLogistican", { ...companyId(), values: { [steel.id]: count } });
  // At its first level the logistician only carries products away, so asking for a minimum is
  // refused.
  expect(await keep("40")).toMatchObject({ error: 1 });
  await town.phone.call("business.botLvlUp", { ...companyId(), botType: logistician });
  await keep("40");
  // The 50 in the corporation's stock are split at once: 40 go to the company and 10 remain.
  expect([company.stock.count(steel), corporation.stock.count(steel)]).toEqual([40, 10]);
  // This leaves 15. The bot wants 40 again but finds just 10, so the company ends at 25 and the
  // corporation at 0.
  company.stock.useUp(steel, 25);
  const { companyBots } = await nextMinute();
  expect([company.stock.count(steel), corporation.stock.count(steel)]).toEqual([25, 0]);
  // The minimum is still 40 although it couldn't be met, so the bot goes on aiming for it.
  expect(companyBots?.[logistician]).toMatchObject({ level: 2, values: { [steel.id]: "40" } });
});

it("hires nobody twice, teaches nobody in a small company, and pays what it costs", async () => {
  expect(await hire(logistician)).toEqual({});
  expect(await hire(logistician)).toMatchObject({ error: 1 });
  const botType = logistician;
  expect(await town.phone.call("business.botLvlUp", { ...companyId(), botType })).toMatchObject({
    error: 1,
  });
  // With no zg left, the accountant is refused for want of money.
  corporation.purse.pay(town.irina.purse, { currency: "zg", amount: corporation.purse.zg });
  expect(await hire(accountant)).toMatchObject({ error: 1 });
  // Irina is no longer a manager, so the bot that she hired can't be switched off by her.
  corporation.managers = [town.marek];
  expect(await town.phone.call("business.toggleActive", { ...companyId(), botType })).toMatchObject(
    { error: 1 },
  );
  // After all the refusals there is still one logistician, at work, and no accountant.
  expect(company.bots).toMatchObject({ accountant: undefined, logistician: { isActive: true } });
});
