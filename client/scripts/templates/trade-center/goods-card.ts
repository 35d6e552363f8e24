import { html, nothing } from "lit-html";
import type { ItemType } from "../../requests/replies/items";
import { goodsStats } from "../inventory/item-stats";
import { itemPicture, plain } from "../inventory/stored-item";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { itemTile } from "../parts/item-tile";
import { type StatLine, statLines } from "../parts/stat-lines";

interface Goods {
  readonly item: ItemType;
  /** What kind of thing it is, where that doesn't go without saying. */
  readonly kind?: string;
  readonly stats?: readonly StatLine[];
  /** What can be done with it: a row of the card. */
  readonly content: Content;
}

/** Something that is traded, with all that there is to know of it. */
export const goodsCard = ({ item, kind, stats = goodsStats(item), content }: Goods) =>
  card([
    html`
      <div class="c-panel c-goods">
        ${itemTile({ src: itemPicture(item), name: "" })}
        <div>
          <h3 class="c-goods__name">${plain(item.name)}</h3>
          ${kind ? html`<p class="c-row__text">${kind}</p>` : nothing}
          ${item.description.length > 1 ? html`<p class="c-row__text">${plain(item.description)}</p>` : nothing}
        </div>
        ${stats.length > 0 ? statLines(stats) : nothing}
      </div>
    `,
    content,
  ]);
