import type { City } from "./city";
import type { Ledger } from "./company/ledger";
import type { Purse } from "./purse";
import type { Stock } from "./stock";

/** Whoever owns money and things and trades with them: a player, a company or a corporation. */
export interface Trader {
  readonly id: number;
  readonly name: string;
  readonly city: City;
  readonly purse: Purse;
  readonly stock: Stock;
  /** Companies keep books. */
  readonly ledger?: Ledger;
}
