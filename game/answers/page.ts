import type { Received } from "../http/read-form";
import { whole } from "./answer";

/** One page of a list, and whether another one follows. */
export function pageOf<Item>(
  all: readonly Item[],
  page: Received | undefined = "1",
  limit: Received | undefined = "20",
) {
  const size = whole(limit);
  const end = whole(page) * size;
  return { items: all.slice(Math.max(0, end - size), end), nextPage: end < all.length };
}
