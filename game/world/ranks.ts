/** From the lowest up: the damage that a player must have done in fights. */
const ranks = [
  ["Recruit", 0],
  ["Private", 200],
  ["Corporal", 600],
  ["Sergeant", 1500],
  ["Ensign", 4000],
  ["Lieutenant", 10_000],
  ["Captain", 25_000],
  ["Major", 60_000],
  ["Colonel", 150_000],
  ["General", 400_000],
] as const;

interface Rank {
  /** From 1 up. */
  readonly number: number;
  readonly name: string;
  /** What the next rank takes; 0 for the highest. */
  readonly next: number;
}

export function rankFor(damage: number): Rank {
  const number = ranks.filter(([, needed]) => damage >= needed).length;
  return { number, name: ranks[number - 1]?.[0] ?? "", next: ranks[number]?.[1] ?? 0 };
}
