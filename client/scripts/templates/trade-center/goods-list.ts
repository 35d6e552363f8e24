import { html } from "lit-html";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { field } from "../parts/field";
import { nothingFound } from "./nothing-found";

interface List {
  /** What the player looks for. */
  readonly name: string;
  readonly count: number;
  readonly cards: Content;
}

/** Things of one category, with a field to find some of them by name. */
export const goodsList = ({ name, count, cards }: List) => html`
  ${card(
    panel(
      field({
        label: tr("Enter the name of the item"),
        hook: "js-item-search",
        input: { type: "search", name: "item-search", autocomplete: "off", enterkeyhint: "search" },
        value: name,
      }),
    ),
  )}
  <h2 class="c-title">${count} ${tr("Products")}</h2>
  ${count === 0 && name ? card(nothingFound()) : cards}
`;
