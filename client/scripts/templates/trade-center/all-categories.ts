import type { Categories } from "../../requests/replies/trade-center";
import { categoryList } from "./category-list";

interface Shown {
  readonly business: Categories;
  readonly items: Categories;
}

/** Other markets first, then the categories of things. */
export const allCategories = ({ business, items }: Shown) => [
  categoryList({ ...business, hook: "js-market" }),
  categoryList({ ...items, hook: "js-category" }),
];
