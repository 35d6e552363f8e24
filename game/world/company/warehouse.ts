import type { ItemType } from "../item-types";
import { Stock } from "../stock";

/** How many things fit into a storage of each level. */
const capacities = [500, 1_500, 5_000, 15_000] as const;

/** What a company holds, and how much room it has. */
export class Warehouse extends Stock {
  level = 1;

  get capacity(): number {
    return capacities[this.level - 1] ?? capacities[3];
  }

  get load(): number {
    return this.things.reduce((sum, { quantity }) => sum + quantity, 0);
  }

  /** What goes into a product lies nowhere any more. */
  useUp(type: ItemType, quantity: number): void {
    this.give(type, quantity, new Stock());
  }
}
