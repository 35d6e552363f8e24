import type { Received } from "../http/read-form";
import { whole } from "./answer";

/** One page of a list, and whether another one follows. */
export function pageOf<Item>(all: readonly Item[], page: Received | undefined = "1", size = 20) {
  const end = whole(page) * size;
  return { items: all.slice(Math.max(0, end - size), end), nextPage: end < all.length };
}
