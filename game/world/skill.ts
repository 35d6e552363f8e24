/** How good a player is at something. */
export interface Skill {
  readonly level: number;
  /** Gathered since the latest level. */
  readonly experience: number;
}

export const beginner: Skill = { level: 1, experience: 0 };

/** What it takes to get better than this. */
export const experienceFor = (level: number) => 10 * level;

/** The skill after some practice; it is harder to get better at some things than at others. */
export function practised(
  { level, experience }: Skill,
  points: number,
  needed = experienceFor,
): Skill {
  const left = experience + points - needed(level);
  return left < 0
    ? { level, experience: experience + points }
    : practised({ level: level + 1, experience: 0 }, left, needed);
}
