import { said } from "../../words/said";
import type { ItemType } from "../item-types";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import { Stock } from "../stock";

/** How many things fit into a storage of each level. */
const capacities = [500, 1_500, 5_000, 15_000] as const;

/** What each level but the first costs. */
const prices: readonly Price[] = [
  { currency: "zd", amount: 800 },
  { currency: "zd", amount: 6_000 },
  { currency: "zg", amount: 25 },
];

/** What a company holds, and how much room it has. */
export class Warehouse extends Stock {
  level = 1;

  get capacity(): number {
    return capacities[this.level - 1] ?? capacities[3];
  }

  get load(): number {
    return this.things.reduce((sum, { quantity }) => sum + quantity, 0);
  }

  /** The next level, as long as there is one. */
  get growth(): { readonly capacity: number; readonly price: Price } | undefined {
    const [capacity, price] = [capacities[this.level], prices[this.level - 1]];
    return capacity && price && { capacity, price };
  }

  override demandRoom(_: ItemType, quantity: number): void {
    if (this.load + quantity > this.capacity) throw new Refusal(said("EXCHANGES_NOT_ENOUGH_SPACE"));
  }
}
