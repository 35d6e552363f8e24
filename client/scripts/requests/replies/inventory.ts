import { byKey, flag, list, maybe, number, optional, record, text, type Value } from "../read";
import { itemDetails, itemType, storage, userItem } from "./items";

export const backpack = record({
  storage,
  /** Which categories of items come first, by their ids: those of little weight. */
  categorySortWeight: byKey(number),
  /** The types of items that count as energy drinks. */
  energy_drinks_ids: list(number),
  /** The type of item that lets the player choose the combat skills anew. */
  reset_certificate_id: number,
  /** What more places cost; `currency` is "dadizuro" or gold. */
  expandInfo: record({ size_step: number, step_cost: number, currency: text }),
  max: number,
  current: number,
  energy: number,
});
export type Backpack = Value<typeof backpack>;

export const itemInfo = record({
  itemInfo: itemDetails,
  currentItem: record({ UserItem: userItem }),
  /** How long the item will last, and how long a new one does; missing for one that lasts for good. */
  itemStrength: optional(number),
  strengthStart: optional(number),
});
export type ItemInfo = Value<typeof itemInfo>;

export const itemTypeInfo = record({ itemInfo: itemDetails });

const named = record({ id: number, name: text });

/** What there is to choose before an item is used. */
export const useForm = record({
  isBlueprint: flag,
  /** Where the player can have the blueprint's product made. */
  companies: list(
    record({
      Company: named,
      City: record({ name: text }),
      Corporation: maybe(record({ name: text })),
    }),
  ),
  item: maybe(record({ ItemType: itemType })),
  /** There is nothing to choose. */
  empty: flag,
  /** Names by their ids. */
  options: byKey(text),
});
export type UseForm = Value<typeof useForm>;

/** What an action has left of the storage. */
export const storageChange = record({ storage: maybe(storage) });
export type StorageChange = Value<typeof storageChange>;

export const used = record({
  storage: maybe(storage),
  add_free_company: flag,
  user_id: number,
  tier_1_scroll: flag,
});

/** Unknown where the list could not be had. */
export const furniture = record({ furniture: optional(storage) });
