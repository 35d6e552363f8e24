import { html } from "lit-html";
import { formatCurrency } from "../../formats/money";
import type { ItemType } from "../../requests/replies/items";
import type { CompanyStorage } from "../../requests/replies/storage";
import { tr } from "../../texts";
import { itemPicture, plain } from "../inventory/stored-item";
import { actions } from "../parts/actions";
import type { Data } from "../parts/attributes";
import { button } from "../parts/button";
import { panel } from "../parts/card";
import { itemGrid, itemTile } from "../parts/item-tile";
import { roundButton } from "../parts/person";
import { progressBar } from "../parts/progress-bar";

/** Items of one type that lie in a store. */
export interface Goods {
  readonly ItemType: ItemType;
  readonly quantity: number;
  /** What a tap on these goods alone does. */
  readonly hook?: string | undefined;
  /** Of the player's own things, which are known by more than their type. */
  readonly itemId?: number;
}

interface Shelves {
  readonly goods: readonly Goods[];
  /** With a hook a tap moves the goods or uses them. */
  readonly hook?: string;
  /** True: one of a kind shows its number, too. */
  readonly countsOne?: boolean;
  /** How many places there are, where that is known: more goods than that don't show. */
  readonly places?: number | undefined;
}

/** A store without anything in it still looks like one. */
const fewestPlaces = 5;

/** What lies in a store. */
export const shelves = ({ goods, hook, countsOne, places }: Shelves) =>
  panel(
    itemGrid(
      goods.slice(0, places).map(({ ItemType, quantity, itemId, hook: own = hook }) =>
        itemTile({
          src: itemPicture(ItemType),
          name: plain(ItemType.name),
          count: countsOne || quantity > 1 ? formatCurrency(quantity) : undefined,
          ...(own && { hook: own }),
          data: { "itemType-id": ItemType.id, "item-id": itemId, quantity },
        }),
      ),
      places ?? fewestPlaces,
    ),
  );

/** How full a company's storage is, and the way to a larger one. */
export const storageLoad = (
  { prod_load: load, max_prod: room }: CompanyStorage["storageLevel"],
  data: Data,
) =>
  panel(html`
    <div class="c-storage-load">
      ${progressBar({
        // What has no room at all is full.
        value: room > 0 ? load : 1,
        max: room || 1,
        text: `${formatCurrency(load)} / ${formatCurrency(room)}`,
      })}
      ${roundButton({ hook: "js-expand-storage", icon: "add-amount", label: tr("Extension"), data })}
    </div>
  `);

/** The ways to the market. */
export const storageTrade = (data: Data) =>
  panel(
    actions([
      button({ hook: "js-goto-selling", text: tr("Sale"), kind: "secondary", data }),
      button({ hook: "js-goto-buying", text: tr("Purchase"), data }),
    ]),
  );
