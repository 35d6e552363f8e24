/*
 * Shows the player's blueprints as a paged list, followed by a way to create another.
 */
import { html } from "lit-html";
import { formatNumber } from "../formats/numbers";
import type { Blueprint } from "../requests/replies/blueprints";
import { tr, withColon } from "../texts";
import { points } from "./blueprints/cost";
import { itemPicture } from "./inventory/stored-item";
import { card } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { to } from "./parts/links";
import { priced } from "./parts/money";
import { type Pages, pagedList } from "./parts/paged-list";
import { picture } from "./parts/picture";
import { row } from "./parts/row";
import { wayToMore } from "./parts/way-to-more";

/**
 * The cost has two parts, the product's hours of production as points and the blueprint's own
 * price in currency. The picture is the product's, while the title and the id in the data are the
 * blueprint's.
 */
const blueprint = ({ id, name, price, prodItemType: product }: Blueprint) =>
  row({
    picture: picture({ src: itemPicture(product), size: 56 }),
    title: name,
    text: html`
      ${withColon(tr("Cost"))} ${points(formatNumber(product.produce_hours, 2))}
      ${priced(formatNumber(price, 2), "zd")}
    `,
    hook: "js-list-element",
    data: { id },
  });

/**
 * The way to create a blueprint stands outside the list's card, so it is there even when the list
 * is empty and shows its note.
 */
export const lab = (list: Pages<Blueprint>) => [
  card(pagedList(list, { item: blueprint, none: emptyText(tr("No blueprints")) })),
  wayToMore({ text: "Create Blueprint", link: to("blueprints/create") }),
];
