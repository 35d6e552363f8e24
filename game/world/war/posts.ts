import type { Side } from "../../../client/scripts/requests/replies/takeovers";

/** A roadblock in a district. The two sides fight for those that nobody holds. */
export interface Post {
  /** Its place among the posts, from 0. */
  readonly index: number;
  /** Where it stands on the map: "C4". */
  readonly name: string;
  /** Column and row, from 0. */
  readonly x: number;
  readonly y: number;
  holder: Side | undefined;
}

/** When a war begins: who attacks (A) has come from the north, who defends (D) stands in the south. */
const plan = [
  "................",
  "..A.A.A.A.......",
  ".....A...A......",
  "..N.............",
  ".....N...N......",
  "..D.............",
  "...D.D.D.D......",
  "....D...D.......",
  "................",
  "....D...D.......",
  "................",
  "................",
  "................",
  "................",
  "................",
  "................",
];

const holders: Readonly<Record<string, Side | undefined>> = { A: "assailants", D: "defenders" };

/** Tiles are squares of so many cells. */
const cellsPerTile = 4;
export const tilesAcross = (plan[0]?.length ?? 0) / cellsPerTile;
export const tilesDown = plan.length / cellsPerTile;

const firstLetter = "A".charCodeAt(0);

export const setUpPosts = (): readonly Post[] =>
  plan
    .flatMap((row, y) => [...row].map((letter, x) => ({ letter, x, y })))
    .filter(({ letter }) => letter !== ".")
    .map(({ letter, x, y }, index) => ({
      index,
      name: `${String.fromCharCode(firstLetter + x)}${y + 1}`,
      x,
      y,
      holder: holders[letter],
    }));

/** Roads lead two cells far on a row or a column, and across the corner of a cell. */
export const areConnected = (one: Post, other: Post): boolean =>
  Math.abs(one.x - other.x) + Math.abs(one.y - other.y) === 2;

/**
 * Moves the front after a round: nobody holds for sure any more what lies next to a post that the enemy
 * has just won. Where all have only kept what they had, they fight along the whole border.
 */
export function moveFront(posts: readonly Post[], won: readonly Post[]): void {
  const bordering = (on: readonly Post[]) => (post: Post) =>
    on.some((other) => areConnected(post, other) && post.holder !== other.holder);
  const threatened = posts.filter((post) => !won.includes(post)).filter(bordering(won));
  for (const post of threatened) post.holder = undefined;
  if (posts.some(({ holder }) => !holder)) return;
  for (const post of posts.filter(bordering(posts))) post.holder = undefined;
}
