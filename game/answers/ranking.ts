import type { Place, Ratings } from "../../client/scripts/requests/replies/ratings";

type Ranked = Omit<Place, "place" | "value"> & { readonly points: number };

/** What the lists are called, and who stands in them. */
type Contests = Readonly<Record<number, readonly [title: string, ranked: readonly Ranked[]]>>;

/** No list has more places. */
export const longest = 12;

/** The lists of several contests, and where in them the player and what is theirs stand. */
export function ranked(
  contests: Contests,
  isOwn: (one: Ranked) => boolean,
): Pick<Ratings, "all" | "my" | "translates"> {
  const held = Object.entries(contests).filter(([, [, people]]) => people.length > 0);
  const lists = held.map(([key, [title, people]]) => {
    const places = people
      .toSorted((one, other) => other.points - one.points)
      .map((one, index) => ({ ...one, place: index + 1, value: `${one.points}` }));
    return { key, title, all: places.slice(0, longest), my: places.filter(isOwn) };
  });
  const byKey = <Value>(part: (list: (typeof lists)[number]) => Value) =>
    Object.fromEntries(lists.map((list) => [list.key, part(list)]));
  return {
    all: byKey(({ all }) => all),
    my: byKey(({ my }) => my),
    translates: byKey(({ title }) => title),
  };
}
