import { byKey, flag, list, number, type Read, record, text, type Value } from "../read";

/** What items of one type are and do. What they do is shown as it was sent, such as "12.50". */
export const itemTypeFields = {
  id: number,
  name: text,
  description: text,
  /** The path on the game server. */
  image: text,
  /** What kind of item it is, such as "food"; `class` tells it where `type` does not. */
  type: text,
  class: text,
  category_id: number,
  /** It is used, and not worn. */
  can_use: flag,
  /** Above 0 for an item that is used in a way of its own. */
  special: number,
  produce_hours: number,
  prestige: text,
  min_damage: text,
  max_damage: text,
  min_range: text,
  max_range: text,
  fire_speed: text,
  hp_bonus: text,
  add_energy: text,
  restore_energy: text,
  bonus_damage: text,
  critical: text,
  anticritical: text,
  dodge: text,
  antidodge: text,
  dmg_absorb: text,
  energy_bonus: text,
  energy_rest_speed_bonus: text,
  energy_rest_speed_expire: text,
  /** How much use it bears when it is new. */
  strength_val: text,
};

export const itemType = record(itemTypeFields);
export type ItemType = Value<typeof itemType>;

/** An item that the player owns, or a stack of them. */
export const userItem = record({
  id: number,
  item_type_id: number,
  equipped: flag,
  /** Where it is worn, or where it stands in a home. */
  equipped_slot: text,
  quantity: number,
  /** How long it will last. */
  strength: number,
});

const storedItem = record({ UserItem: userItem, ItemType: itemType });
export type StoredItem = Value<typeof storedItem>;

/** Both are keys of texts. */
const category = record({ name: text, alias: text });

export const itemDetails = record({ ItemType: itemType, ItemTypeCategory: category });
export type ItemDetails = Value<typeof itemDetails>;

export interface Storage {
  readonly itemsArray: readonly StoredItem[];
  /** How many places there are for items. */
  readonly inventorySize: number;
}

const sentStorage = record({
  itemsArray: list(storedItem),
  itemTypes: byKey(itemType),
  inventorySize: number,
});

/** The server may send the types of all items apart, by their ids. */
export const storage: Read<Storage> = (sent) => {
  const { itemsArray, itemTypes, inventorySize } = sentStorage(sent);
  return {
    inventorySize,
    itemsArray: itemsArray.map((item) => ({
      ...item,
      ItemType: itemTypes[item.UserItem.item_type_id] ?? item.ItemType,
    })),
  };
};
