import { byKey, list, number, optional, record, text, type Value } from "../read";
import { itemDetails, itemType } from "./items";

/** Which categories of items come first, by their ids: those of little weight. */
const categorySortWeight = byKey(number);

/** What a company holds, and how much room it has. */
export const companyStorage = record({
  storage: list(record({ ItemType: itemType, CompanyItem: record({ quantity: number }) })),
  /** The space in use, and all there is. */
  storageLevel: record({ prod_load: number, max_prod: number }),
  next_storage_level: record({
    /** Missing where the storage can't grow any more. */
    max_prod: optional(number),
    /** The question that tells the price, or why it can't grow. */
    confirmation: text,
  }),
  categorySortWeight,
});
export type CompanyStorage = Value<typeof companyStorage>;

/** What a city holds. */
export const cityStorage = record({
  storage: list(record({ ItemType: itemType, CityItem: record({ quantity: number }) })),
  categorySortWeight,
});

/** An item that is to move from one store to another. */
export const movedItem = record({
  itemInfo: itemDetails,
  /** How long the item will last, and how long a new one does; missing for one that lasts for good. */
  itemStrength: optional(number),
  strengthStart: optional(number),
  /** How many can be moved, where that is not all there are: what is worn stays. */
  total_count: optional(number),
});
export type MovedItem = Value<typeof movedItem>;
