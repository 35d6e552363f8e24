import type { Company } from "../company";
import type { Corporation } from "../corporation";

/** Brings products to the corporation, and from the second level on resources from there. */
export class Logistician {
  isActive = true;
  level: 1 | 2 = 1;
  /** How many of each thing the company is to have, by the ids of their types. */
  minimums: ReadonlyMap<number, number> = new Map();

  work(company: Company, corporation: Corporation): void {
    const { stock, production } = company;
    for (const { product } of production.recipes)
      stock.give(product, stock.spare(product), corporation.stock);
    if (this.level > 1) this.#bringResources(company, corporation);
  }

  #bringResources({ stock, production }: Company, { stock: warehouse }: Corporation): void {
    for (const [type] of production.recipe.needs) {
      const short = (this.minimums.get(type.id) ?? 0) - stock.spare(type);
      const count = Math.min(short, warehouse.spare(type), stock.capacity - stock.load);
      if (count > 0) warehouse.give(type, count, stock);
    }
  }
}
