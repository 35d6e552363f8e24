/*
 * Founds six companies that belong to their cities, two in each. Three start with supplies, money,
 * foreign workers and production under way; the other three are opened and their stock is handed
 * to the city.
 */
import type { Cities } from "../city";
import type { Company } from "../company";
import { contractDays, kindsFor } from "../company/foreign-workers";
import { open } from "../company/opening";
import type { CompanyType } from "../trades";
import type { World } from "../world";

const day = 24 * 60 * 60_000;

type Row = readonly [city: keyof Cities, name: string, type: CompanyType];

const running: readonly Row[] = [
  ["lindholm", "Town Bakery", "Bakery"],
  ["portAvera", "Fishermen's Quay", "Fishery"],
  ["greystone", "Greystone Power", "Power plant"],
];

/** What they need still lies in the warehouses of their cities. */
const waiting: readonly Row[] = [
  ["lindholm", "Town Pharmacy", "Pharmacy"],
  ["portAvera", "Port Avera Yard", "Shipyard"],
  ["greystone", "Greystone Tailors", "Clothing factory"],
];

/** The companies that the cities have always had. */
export function foundPublicCompanies(world: World): void {
  const opened = ([home, name, type]: Row) => {
    const city = world.cities[home];
    // The city is both the place and the owner, so no player is needed.
    return open(world, { name, type, city, owner: city });
  };
  for (const company of running.map(opened)) startWork(company, world);
  // Moves everything these companies were opened with into the city's stock, so they begin with
  // empty shelves.
  for (const { stock, city } of waiting.map(opened))
    for (const { type, quantity } of stock.things) stock.give(type, quantity, city.stock);
}

/** Too little for townspeople, who work for the players' companies. */
const salary = 11;

function startWork(company: Company, world: World): void {
  const { purse, staff } = company;
  company.bringSupplies(100);
  // The starting money comes from the bank and leaves the city's treasury as it is.
  world.bank.pay(purse, { currency: "zd", amount: 8_000 });
  staff.advertise({ ...staff.terms, salary });
  // Hires from at most the first two kinds that suit the company, under contracts that all end
  // contractDays days from now.
  for (const kind of kindsFor(company).slice(0, 2))
    staff.hireAbroad(kind, world.now() + contractDays * day);
  // Has to come last: before the hiring this list would lack the new workers, and production draws
  // on the supplies brought above.
  for (const worker of staff.foreigners) company.produce(worker, 30);
}
