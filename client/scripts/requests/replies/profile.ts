/*
 * Reads the profile and the medals of a player with readers from which `Value` derives the types,
 * so a field changed in a reader changes for its callers as well.
 */
import { list, maybe, number, optional, record, text, type Value } from "../read";
import { itemType } from "./items";

/**
 * Plain fields rather than a record, so that they can be spread beside a title in professions and
 * sport skills alike.
 */
const progress = { level: number, experience: number, nextLevelExp: number };

/**
 * The public profile uses this reader too, so a change here reaches both replies.
 */
export const licence = record({
  licence_level: number,
  licence_experience: number,
  nextLevelExp: number,
});

const medal = record({ image: text, name: text, description: text });
/**
 * The constant's name is also the key in the reply, as both records below use it in shorthand:
 * renaming it would look for another key.
 */
const medalsArray = record({ user_has: list(medal), user_has_not: list(medal) });

export const info = record({
  user: record({
    /** What the player does in a fight is shown as it was sent. */
    User: record({
      caused_damage: number,
      military_rank_next_level: number,
      min_damage: text,
      max_damage: text,
      critical: text,
      anticritical: text,
      dodge: text,
      antidodge: text,
      dmg_absorb: text,
    }),
    UserProfession: list(record({ title: text, ...progress })),
    /** One at most, as of the trainer's. */
    DoctorLicence: list(licence),
    UserLicense: list(licence),
    UserSportSkill: list(record({ title: text, effect_description: text, ...progress })),
    MilitaryRank: record({ image: text, name: text }),
  }),
  medalsArray,
  combatSkills: list(
    record({ fight_skill_type_id: number, title: text, description: text, level: number }),
  ),
  equippedItems: list(record({ ItemType: itemType })),
  /** Missing for whoever can't have any yet. */
  homes: optional(list(record({ type: record({ icon: text, name: text }), city: text }))),
  userShip: maybe(record({ name: text })),
});
export type ProfileInfo = Value<typeof info>;

/** The medals of any player. */
export const medals = record({
  user: record({ User: record({ username: text, level: number, prestige: number }) }),
  medalsArray,
});
export type Medals = Value<typeof medals>;
