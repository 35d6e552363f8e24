interface Item {
  readonly ItemType: {
    readonly category_id: number;
    readonly produce_hours: number;
  };
}

/**
 * The order of item lists: by the weight of the category, and within it what takes longest to
 * produce first. Items that cannot be compared keep their places.
 */
export const itemTypeComparatorFactory =
  (weights: Readonly<Record<string, number>>) =>
  ({ ItemType: a }: Item, { ItemType: b }: Item): number => {
    const byCategory = Number(weights[a.category_id]) - Number(weights[b.category_id]);
    const order = byCategory === 0 ? b.produce_hours - a.produce_hours : byCategory;
    return order || 0;
  };
