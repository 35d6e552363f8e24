/*
 * Draws a corporation's storage as one card: the trade controls, left out for those who are no
 * managers, above the shelves of goods. The goods are reshaped into what `shelves` takes, and some
 * of them get a hook on the way.
 */
import type { CorporationStorage } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { section } from "../parts/section";
import { shelves, storageTrade } from "./stores";

interface Shown {
  readonly corporationId: number;
  readonly goods: CorporationStorage["storage"];
  /** Only managers trade for the corporation. */
  readonly isManager: boolean;
}

/** The items that companies come from. */
const usable = [1177, 1178, 1179, 1180];

/**
 * The id is written after the spread, so `item_type_id` wins over an id that `ItemType` may carry.
 * With 1178 a good gets `js-use-item`, with 1181 no hook.
 */
export const corpStorage = ({ corporationId, goods, isManager }: Shown) =>
  section(
    tr("Storage"),
    card([
      isManager ? storageTrade({ "corporation-id": corporationId }) : null,
      shelves({
        goods: goods.map(({ ItemType, CorporationItem }) => ({
          ItemType: { ...ItemType, id: CorporationItem.item_type_id },
          quantity: CorporationItem.quantity,
          hook: usable.includes(CorporationItem.item_type_id) ? "js-use-item" : undefined,
        })),
        countsOne: true,
      }),
    ]),
  );
