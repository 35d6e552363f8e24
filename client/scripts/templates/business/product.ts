/*
 * Describes one product as a row with picture, name and text, followed by a panel of its stats if
 * there are any. The result is a bare list, so the caller supplies the card around it.
 */
import { nothing } from "lit-html";
import type { ItemType } from "../../requests/replies/items";
import { itemPicture, plain } from "../inventory/stored-item";
import { panel } from "../parts/card";
import { itemTile } from "../parts/item-tile";
import { row } from "../parts/row";
import { type StatLine, statLines } from "../parts/stat-lines";

interface More {
  readonly text: string;
  readonly stats: readonly StatLine[];
}

/** Something that a company can make, and what it is good for. */
export const aboutProduct = (type: ItemType, { text, stats }: More) => [
  row({
    picture: itemTile({ src: itemPicture(type), name: "" }),
    title: plain(type.name),
    text: plain(text),
  }),
  stats.length > 0 ? panel(statLines(stats)) : nothing,
];
