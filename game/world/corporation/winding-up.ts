import type { Company } from "../company";
import type { Corporation } from "../corporation";

/** Ends a company: its people look for other work, and its corporation gets what it had. */
export function windUp(company: Company, { world, purse, stock }: Corporation): void {
  for (const { career } of [...world.players, ...world.townspeople])
    if (career.job?.company === company) career.resign();
  for (const lot of world.itemMarket.lots.of(company)) world.itemMarket.close(lot);
  company.purse.empty(purse);
  for (const thing of company.stock.things) company.stock.move(thing, thing.quantity, stock);
  const at = world.companies.indexOf(company);
  if (at >= 0) world.companies.splice(at, 1);
}
