import { formatCurrency } from "../../formats/money";
import { onServer } from "../../models/server-address";
import type { ItemType, StoredItem } from "../../requests/replies/items";
import { type Item, itemTile } from "../parts/item-tile";

/** The server's texts write the first percent sign twice. */
export const plain = (text: string) => text.replace("%%", "%");

export const itemPicture = ({ image }: Pick<ItemType, "image">) => onServer(image);

/** An item that the player owns, as a tile; a tap on it finds which one in its data. */
export const storedItem = ({ UserItem, ItemType }: StoredItem, more: Partial<Item> = {}) =>
  itemTile({
    src: itemPicture(ItemType),
    name: plain(ItemType.name),
    count: UserItem.quantity > 1 ? formatCurrency(UserItem.quantity) : undefined,
    ...more,
    data: { "item-id": UserItem.id, "item-type-id": UserItem.item_type_id, ...more.data },
  });
