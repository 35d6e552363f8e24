import { currency, paged } from "../contract";
import { list, maybe, number, record, text, type Value } from "../read";

const sportSkill = record({
  sport_skill_type_id: number,
  title: text,
  level: number,
  experience: number,
  nextLevelExp: number,
});

export const sport = record({
  currentLevel: number,
  /** The energy that a trainer's price is for. */
  basic_practice_energy: number,
  user: record({ User: record({ energy: number }), UserSportSkill: list(sportSkill) }),
});
export type Sport = Value<typeof sport>;

export const trained = record({
  /** By how many percent a fresh injury weakens the player. */
  traumasEffect: number,
  practice_report: record({ experience: number, skill_exp: number }),
});
export type Trained = Value<typeof trained>;

const program = record({
  id: number,
  licence_id: number,
  price: number,
  currency,
  /** What a training with this trainer is worth. */
  coefficient: number,
});
export type CoachProgram = Value<typeof program>;

export const coefficients = record({
  /** The player's own. */
  user_coefficient: maybe(record({ CoachProgram: program })),
  /** Only the first of each list counts; `min` is the lowest price. */
  result: list(list(record({ coefficient: number, min: number, currency }))),
});
export type Coefficients = Value<typeof coefficients>;

const trainer = record({
  User: record({ id: number, username: text, avatar: text, energy: number }),
  UserLicense: record({ licence_level: number }),
  CoachProgram: program,
});
export type Trainer = Value<typeof trainer>;

export const trainers = record({
  ...paged,
  SportActivities: record({ programs: list(trainer) }),
});
