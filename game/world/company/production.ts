import { type Said, said, withFacts } from "../../words/said";
import type { ItemType } from "../item-types";
import { Refusal } from "../refusal";
import type { CompanyType } from "../trades";
import type { Ledger } from "./ledger";
import { type Recipe, recipes } from "./recipes";
import type { Warehouse } from "./warehouse";

/** Sums of tenths fall a little short of what they should be. */
const hairsbreadth = 1e-9;

/** Turns the work of people and what lies in the storage into products, one piece after the other. */
export class Production {
  recipe: Recipe;

  readonly #stock: Warehouse;
  readonly #ledger: Ledger;
  #recipes: readonly Recipe[];
  /** Production points that are in no finished piece yet. */
  #points = 0;

  constructor(type: CompanyType, stock: Warehouse, ledger: Ledger) {
    this.#recipes = recipes[type];
    this.recipe = recipes[type][0] as Recipe;
    this.#stock = stock;
    this.#ledger = ledger;
  }

  get recipes(): readonly Recipe[] {
    return this.#recipes;
  }

  /** Somebody has shown the company how to make something new. */
  learn(recipe: Recipe): void {
    if (this.#recipes.some(({ product }) => product === recipe.product))
      throw new Refusal(said("COMPANIES_RECEIPT_ALREADY_STUDIED"));
    this.#recipes = [...this.#recipes, recipe];
  }

  choose(productId: number): void {
    const recipe = this.#recipes.find(({ product }) => product.id === productId);
    if (!recipe) throw new Refusal(said("COMPANIES_CANT_PRODUCE"));
    this.recipe = recipe;
  }

  /** What is short for the next piece. */
  get missing(): ItemType | undefined {
    const [type] = this.recipe.needs.find(([one, count]) => this.#stock.spare(one) < count) ?? [];
    return type;
  }

  /** Why nothing can be made now. */
  get obstacle(): Said | undefined {
    if (this.missing) return withFacts(said("COMPANIES_NO_MATERIALS"), this.missing.name);
    // What is used up makes room for the piece.
    const makesRoom = this.recipe.needs.length > 0;
    if (!makesRoom && this.#stock.load >= this.#stock.capacity) return said("STORAGE_FULL");
    return undefined;
  }

  /** How much of the next piece is done, in percent. */
  get progress(): number {
    return Math.min(100, (this.#points * 100) / this.recipe.product.produce_hours);
  }

  /** What can't become a product now waits for the next piece. */
  add(points: number): void {
    this.#points += points;
    const { product } = this.recipe;
    let made = 0;
    while (this.#points + hairsbreadth >= product.produce_hours && !this.obstacle) {
      this.#points = Math.max(0, this.#points - product.produce_hours);
      this.#make();
      made += 1;
    }
    if (made > 0) this.#ledger.note({ made: product, count: made });
  }

  #make(): void {
    const { product, needs } = this.recipe;
    for (const [type, count] of needs) this.#stock.useUp(type, count);
    this.#stock.add(product);
  }
}
