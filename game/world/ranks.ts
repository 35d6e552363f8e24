import { type Said, said } from "../words/said";

/** From the lowest up: the damage that a player must have done in fights. */
const ranks = [
  [said("rank:Recruit"), 0],
  [said("rank:Private"), 200],
  [said("rank:Corporal"), 600],
  [said("rank:Sergeant"), 1500],
  [said("rank:Ensign"), 4000],
  [said("rank:Lieutenant"), 10_000],
  [said("rank:Captain"), 25_000],
  [said("rank:Major"), 60_000],
  [said("rank:Colonel"), 150_000],
  [said("rank:General"), 400_000],
] as const;

interface Rank {
  /** From 1 up. */
  readonly number: number;
  readonly name: Said;
  /** What the next rank takes; 0 for the highest. */
  readonly next: number;
}

export function rankFor(damage: number): Rank {
  const number = ranks.filter(([, needed]) => damage >= needed).length;
  return { number, name: ranks[number - 1]?.[0] ?? "", next: ranks[number]?.[1] ?? 0 };
}
