import { currency } from "../contract";
import { flag, list, number, optional, record, text, type Value, word } from "../read";
import { logLine, traumas } from "./military";

/** Whose clones fight: those of the city that attacks a district, or of the one that holds it. */
export type Side = "assailants" | "defenders";

const cities = { assailantsCityId: number, defendersCityId: number };
const postsHeld = { assailantsPostsNumber: number, defendersPostsNumber: number };

const takeover = record({
  areaTakeoverId: number,
  areaId: number,
  areaName: text,
  /** 2 is a rebel war, whose id follows. */
  areaType: number,
  rebelWarId: optional(number),
  ...cities,
  ...postsHeld,
  /** The cities are still calling their people together. */
  preparation: flag,
  /** In seconds. */
  preparationLeft: number,
  /** From 0. */
  roundIndex: number,
});
export type Takeover = Value<typeof takeover>;

/** Those that are under way or being prepared. */
export const takeovers = list(takeover);

const finishedTakeover = record({
  CitiesArea: record({ name: text, city_id: number }),
  AreasTakeover: record({
    /** In seconds since 1970. */
    finished: number,
    assailants_city_id: number,
    defenders_city_id: number,
    assailants_win: flag,
    assailants_clones_number: number,
    assailants_total_caused_damage: number,
    defenders_clones_number: number,
    defenders_total_caused_damage: number,
  }),
});
export type FinishedTakeover = Value<typeof finishedTakeover>;

export const archive = record({
  isAttackProtected: flag,
  /** In seconds since 1970. */
  attackProtectEndTimestamp: number,
  areas: list(finishedTakeover),
});
export type Archive = Value<typeof archive>;

const post = record({ x: number, y: number, side: optional(word<Side | "neutral">) });
export type Post = Value<typeof post>;

const connection = record({ x1: number, y1: number, x2: number, y2: number });
export type Connection = Value<typeof connection>;

export const map = record({
  nameRu: text,
  widthInTiles: number,
  heightInTiles: number,
  /** Known by their places in this list. */
  posts: list(post),
  connections: list(connection),
  roundId: number,
  /** From 0. */
  roundIndex: number,
  /** In seconds. */
  roundStartsIn: optional(number),
  ...cities,
  ...postsHeld,
});
export type TacticalMap = Value<typeof map>;

const cloneNumbers = { assailantsClonesNumber: number, defendersClonesNumber: number };

export const scouting = record(cloneNumbers);
export type Scouting = Value<typeof scouting>;

export const postInfo = record({
  nameRu: text,
  scoutPrice: number,
  scoutPriceCurrency: currency,
  /** In seconds since 1970. */
  lastScoutingDate: optional(number),
  lastScoutingResult: scouting,
});
export type PostInfo = Value<typeof postInfo>;

export const roundResult = record({
  areaNameRu: text,
  /** From 0. */
  index: number,
  ...cities,
  /** Who holds each post after the round. */
  results: list(record({ side: optional(word<Side | "neutral">) })),
  postsResults: list(record({ postId: number, nameRu: text, winnersSide: word<Side> })),
});
export type RoundResult = Value<typeof roundResult>;

export const postResult = record({
  nameRu: text,
  /** From 0. */
  roundIndex: number,
  ...cities,
  ...postsHeld,
  results: record({ log: list(logLine) }),
});
export type PostResult = Value<typeof postResult>;

export const cloneSending = record({ traumas });

const tactic = record({
  id: number,
  title: text,
  /** How fights call it. */
  type: text,
  /** "integer" for a whole number; missing where there is nothing more to say. */
  parameter_type: optional(text),
  parameter_title: text,
});
export type Tactic = Value<typeof tactic>;

/** The tactic that a preset has for one group. */
const assignment = record({
  id: number,
  clone_tactic_id: number,
  parameter_value: text,
  CloneTacticGroup: record({ type: text }),
  CloneTactic: tactic,
});
export type Assignment = Value<typeof assignment>;

const preset = record({
  /** Only the player's own one has a `user_id`. */
  CloneTacticPreset: record({ id: number, title: text, user_id: optional(number) }),
  CloneTacticPresetAssociation: list(assignment),
});
export type Preset = Value<typeof preset>;

/** One aspect of a fight, with the tactics that there are for it. */
const tacticGroup = record({
  CloneTacticGroup: record({ type: text, title: text, description: text }),
  CloneTactic: list(tactic),
});
export type TacticGroup = Value<typeof tacticGroup>;

export const cloneTactics = record({ presets: list(preset), tactic_groups: list(tacticGroup) });
