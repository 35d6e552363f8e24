import type { Cities } from "../city";
import type { Company } from "../company";
import { open } from "../company/founding";
import { findSomebody } from "../company/working-hours";
import type { CompanyType } from "../trades";
import type { World } from "../world";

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
    return open(world, { name, type, city, owner: city });
  };
  for (const company of running.map(opened)) startWork(company, world);
  for (const { stock, city } of waiting.map(opened))
    for (const { type, quantity } of stock.things) stock.give(type, quantity, city.stock);
}

function startWork(company: Company, world: World): void {
  company.bringSupplies(100);
  company.staff.isHiring = true;
  world.bank.pay(company.purse, { currency: "zd", amount: 8_000 });
  for (const points of [42, 17.5]) {
    const worker = findSomebody(company, world);
    if (worker) company.produce(worker, points);
  }
}
