type Page<Item> = readonly Item[];

/**
 * The pages of a list with what some of them hold by now, by their numbers; the first one must be among them.
 * Nothing where more has changed than that new items stand at the head: then nobody knows what the rest holds.
 */
export function renewedPages<Item>(
  pages: readonly Page<Item>[],
  renewed: ReadonlyMap<number, Page<Item>>,
  id: (item: Item) => unknown,
): readonly Page<Item>[] | undefined {
  const head = renewed.get(1) ?? [];
  const former = pages.flat().map(id);
  const added = head.filter((item) => !former.includes(id(item)));
  const order = [...added.map(id), ...former];
  const isAsExpected = ([number, page]: readonly [number, Page<Item>]) => {
    const expected = order.slice((number - 1) * head.length, number * head.length);
    return page.length === expected.length && page.every((item, nth) => id(item) === expected[nth]);
  };
  if (added.length === head.length || ![...renewed].every(isAsExpected)) return undefined;

  const latest = new Map([...renewed.values()].flat().map((item) => [id(item), item]));
  const [first = [], ...rest] = pages;
  return [[...added, ...first], ...rest].map((page) =>
    page.some((item) => latest.has(id(item)))
      ? page.map((item) => latest.get(id(item)) ?? item)
      : page,
  );
}
