import { html } from "lit-html";
import { counted } from "../../formats/counts";
import { tr } from "../../texts";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { searchField } from "../parts/search-field";
import { fieldBone, rowBones } from "../parts/skeleton";
import { nothingFound } from "./nothing-found";

interface List {
  /** What the player looks for. */
  readonly name: string;
  readonly count: number;
  readonly cards: Content;
}

/** The shapes of such a list, until it is there. */
export const goodsBones = () => [
  fieldBone(),
  ...[1, 2, 3].map(() => card(rowBones(2, { picture: 64 }))),
];

/** Things of one category, with a field to find some of them by name. */
export const goodsList = ({ name, count, cards }: List) => html`
  ${searchField({
    label: tr("Enter the name of the item"),
    hook: "js-item-search",
    name: "item-search",
    value: name,
  })}
  <h2 class="c-title">${counted(count, "{count} Products")}</h2>
  ${count === 0 && name ? card(nothingFound()) : cards}
`;
