/*
 * Turns a list of categories into a card of rows, or into a card with a short text when the list
 * is empty. Each row carries its category's id as data beside the hook, so a handler need not read
 * the translated title.
 */
import { tr } from "../../../texts";
import { card } from "../../parts/card";
import { emptyText } from "../../parts/empty-text";
import { picture } from "../../parts/picture";
import { row } from "../../parts/row";

interface Category {
  readonly id: number;
  readonly name: string;
}

/** What the rebels sell. */
export const rebelCategories = (categories: readonly Category[]) =>
  card(
    categories.length > 0
      ? categories.map(({ id, name }) =>
          row({
            picture: picture({ src: "./images/menu/menu-military.png" }),
            title: tr(name),
            hook: "js-category",
            data: { category: id },
          }),
        )
      : emptyText(tr("Nobody sells this now")),
  );
