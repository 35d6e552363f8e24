/** How many clones can be sent into an attack at once. */
export const cloneCounts = [1, 5, 10, 20];

/** What each of them takes. */
export const energyPerClone = 20;

const ammunitionPerClone = 100;

interface Supply {
  readonly UserItem: { readonly quantity: number; readonly strength: number };
  readonly ItemType: { readonly type: string; readonly category_id: number };
}

/** For how many clones a thing suffices that the player wears. */
export function clonesSupplied({ UserItem, ItemType }: Supply): number {
  const { type, category_id: category } = ItemType;
  if (type === "ammunition") return Math.floor(UserItem.quantity / ammunitionPerClone);
  if (type === "special" || type === "first_aid_kit") return UserItem.quantity;
  return category >= 16 && category <= 23 ? UserItem.strength : Number.POSITIVE_INFINITY;
}
