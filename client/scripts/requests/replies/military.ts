import { flag, list, maybe, number, optional, record, text, type Value } from "../read";

/** The player's standing at the military base. */
export const info = record({
  /** The file of the rank's picture. */
  image: text,
  militaryRankName: text,
  /** In all fights so far. */
  causedDamage: number,
  nextRankCausedDamage: number,
  /** What the military shop takes. */
  militaryMedals: number,
  level: number,
});
export type MilitaryInfo = Value<typeof info>;

export const logLine = record({
  /** "assailant" or "defender". */
  side: text,
  /** "move", "attack", "use" or "die". */
  type: text,
  message: text,
});
export type LogLine = Value<typeof logLine>;

export const traumas = list(
  record({
    /** "light", "medium" or "height", which stands for a severe one. */
    name: text,
    /** By how many percent it weakens the player. */
    result: number,
  }),
);
export type Traumas = Value<typeof traumas>;

/** What every fight changes for the player, whoever it was against. */
export const outcome = {
  causedDamage: number,
  /** Below 0 for a loss. */
  healthLoss: number,
  experienceEarned: number,
  traumas,
  /** The military rank that the player has reached by it. */
  rank: optional(text),
};

/** Whoever has fought. */
const fighter = record({ name: text, avatar: text });
export type Fighter = Value<typeof fighter>;

/** What every fight tells, whoever it was against. */
export const fight = { userWin: flag, clone: fighter, log: list(logLine) };

const gang = record({
  id: number,
  name: text,
  /** A picture of the client where it begins with "./", else one of the game server. */
  logo: text,
  level: optional(number),
  /** In marks. */
  complexity: number,
});
export type Gang = Value<typeof gang>;

const bandit = record({
  name: text,
  maxHealth: number,
  /** "melee" for what strikes at arm's length. */
  firstWeaponType: text,
  secondWeaponType: text,
  firstMaxDamage: number,
  secondMaxDamage: number,
  firstMaxRange: number,
  secondMaxRange: number,
  critical: number,
  dodge: number,
  gadgets: list(record({ image: text, quantity: number })),
});
export type Bandit = Value<typeof bandit>;

const grade = record({
  fighters: list(bandit),
  energy: number,
  reward: list(record({ image: text, quantity: number, chance: number })),
});
export type Grade = Value<typeof grade>;

/** What the player has won at one level of a gang; the lists go by grades. */
const gangLevel = record({
  /** The highest grade that is open. */
  availableRank: number,
  wins: list(number),
  winsUnlock: list(number),
  ranks: list(grade),
});
export type GangLevel = Value<typeof gangLevel>;

export const gangs = record({ bands: list(gang), progress: list(gangLevel) });

export const gangProgress = record({ progress: maybe(list(gangLevel)) });

const item = record({ name: text, image: text, quantity: number });
export type FightItem = Value<typeof item>;

export const gangFight = record({
  ...fight,
  enemies: list(fighter),
  /** Sent with a win. */
  progress: maybe(list(gangLevel)),
  info: maybe(info),
  result: record({
    ...outcome,
    zdEarned: number,
    energyLoss: number,
    itemsEarned: list(item),
    itemsLost: list(item),
  }),
});
export type GangFight = Value<typeof gangFight>;

const skill = record({
  UserFightSkillType: record({ id: number, name: text, description: text }),
  UserFightSkill: record({ fight_skill_type_id: number, level: number }),
});
export type FightSkill = Value<typeof skill>;

export const fightSkills = record({
  /** Missing in a reply that is of no use. */
  userId: optional(number),
  profile: record({ User: record({ fight_points: number }) }),
  fight_skills: list(skill),
});

export const learntSkills = record({ fight_skills: list(skill) });
