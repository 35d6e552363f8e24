import { list, maybe, number, record, text, type Value } from "../read";
import { itemType } from "./items";
import { licence } from "./profile";

const skill = record({ name: text, level: number, experience: number, nextlevelexp: number });

/** What everybody may know of a player. */
export const publicProfile = record({
  userId: number,
  username: text,
  level: number,
  prestige: number,
  avatar: text,
  wear: list(record({ equipped_slot: text, image: text, quantity: number })),
  user: maybe(
    record({
      /** Whether the two are friends or one has asked the other. */
      UserFriend: maybe(record({ user_id: number })),
      DoctorLicence: list(licence),
      UserLicense: list(licence),
    }),
  ),
  /** "NO_PARTY" for none. */
  party_name: text,
  /** "CITIZEN" for an ordinary one. */
  political_status: text,
  city_name: text,
  military_image: text,
  military_rank: text,
  military_dmg_current: number,
  /** 0 for the highest rank. */
  military_dmg_max: number,
  battle_params: record({
    min_damage: text,
    max_damage: text,
    critical: text,
    anticritical: text,
    dodge: text,
    antidodge: text,
    dmg_absorb: text,
  }),
  wear_effect: list(itemType),
  fightskill: list(record({ name: text, level: number })),
  profession: list(skill),
  sportskill: list(skill),
  ship: maybe(record({ name: text })),
  homes: list(record({ icon: text, type_name: text, city_id: text })),
  companies: list(record({ company_type_id: number, name: text, type: text })),
  corporations: list(record({ logo: text, name: text })),
});
export type PublicProfile = Value<typeof publicProfile>;
