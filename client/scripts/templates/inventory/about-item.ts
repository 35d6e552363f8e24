import { html, nothing } from "lit-html";
import type { ItemType } from "../../requests/replies/items";
import { tr } from "../../texts";
import type { Content } from "../parts/content";
import { picture } from "../parts/picture";
import { type StatLine, statLines } from "../parts/stat-lines";
import { itemStats } from "./item-stats";
import { itemPicture, plain } from "./stored-item";

interface More {
  /** The text key of its category. */
  readonly category?: string;
  readonly stats?: readonly StatLine[];
  readonly strength?: Content;
}

/** What there is to know of an item: it fills the popup that is about one. */
export const aboutItem = (
  item: ItemType,
  { category, stats = itemStats(item), strength }: More = {},
) => html`
  <div class="c-about-item">
    <span class="c-item">${picture({ src: itemPicture(item), size: 96 })}</span>
    <h2>${plain(item.name)}</h2>
    ${category ? html`<p class="c-about-item__category">${plain(tr(category))}</p>` : nothing}
    ${stats.length > 0 ? statLines(stats) : nothing} ${strength}
    ${item.description.length > 1 ? html`<p>${plain(item.description)}</p>` : nothing}
  </div>
`;
