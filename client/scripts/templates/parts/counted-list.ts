import { nothing } from "lit-html";
import { card } from "./card";
import type { Content } from "./content";
import { section } from "./section";

/** A card of rows under their title and number; without any the title says enough. */
export const countedList = (
  title: Content,
  rows: readonly Content[],
  count: number | string = rows.length,
) => section(title, rows.length > 0 ? card(rows) : nothing, count);
