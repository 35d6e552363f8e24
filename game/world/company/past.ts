import type { Company } from "../company";
import type { Player } from "../player";

interface Past {
  /** What its owner has worked there. */
  readonly points: number;
  /** How many of its products were sold, and for what each in dAdizuro. */
  readonly sold: number;
  readonly price: number;
  /** How many more pieces it can make. */
  readonly supplies: number;
}

/** Gives a company some work behind it, for those who want to see one that runs. */
export function workedBefore(company: Company, owner: Player, past: Past): void {
  const { production, purse, stock, staff, ledger } = company;
  const { product } = production.recipe;
  company.bringSupplies(past.supplies + Math.floor(past.points / product.produce_hours));
  company.produce(owner, past.points);

  const price = { currency: "zd", amount: past.sold * past.price } as const;
  owner.world.bank.pay(purse, price);
  stock.useUp(product, past.sold);
  ledger.note({ sold: product, count: past.sold, price });
  staff.isHiring = true;
}
