import { flag, list, maybe, number, optional, record, text, type Value, word } from "../read";

const price = record({ currency: text, cost: number });
/** What a kick costs; whatever is not "zg" is dAdizuro. */
export type KickPrice = Value<typeof price>;

const city = record({
  id: number,
  /** The file of its picture. */
  emblem: text,
  damage: number,
});

const cityPrize = record({
  /** For everybody who takes part, and not for the city. */
  is_user: flag,
  /** For the best of them alone. */
  for_top_damager: flag,
  type: word<"money" | "evolution_points" | "item">,
  value: number,
  /** Of money: its currency, by its long name. */
  params: text,
  prize_title: text,
  /** Its path on the game server. */
  prize_image: text,
});
export type CityPrize = Value<typeof cityPrize>;

/** A fight between two cities. */
export const bigFight = record({
  currentLevel: number,
  ended: flag,
  bigFight: record({
    BigFight: record({
      id: number,
      name: text,
      /** For analytics. */
      type: text,
      is_announce: flag,
      is_result: flag,
      /** In seconds from now. */
      time_to_start: number,
      time_to_end: number,
    }),
    City1: city,
    City2: city,
  }),
  /** Tells on whose side the player is. */
  bigFightMember: record({ BigFightMember: record({ city_id: number }) }),
  winner: number,
  price,
  prizes: list(record({ BigFightPrize: cityPrize })),
  top: list(
    record({
      User: record({ avatar: text, username: text }),
      BigFightMember: record({ current_user: flag, full_damage: number }),
    }),
  ),
});
export type BigFight = Value<typeof bigFight>;

export const bigFightKick = record({
  next_kick_cost: maybe(price),
  kick_report: record({
    kick_damage: number,
    /** All that the player has done in this fight. */
    full_damage: number,
    /** In Unix seconds. */
    time_to_end: number,
  }),
});
export type BigFightKick = Value<typeof bigFightKick>;

const team = record({
  id: number,
  name: text,
  /** The file of its picture. */
  image: text,
  full_damage: number,
});
export type Team = Value<typeof team>;

/** A vote between two things, in which kicks count. */
export const prestigeWar = record({
  currentLevel: number,
  PrestigeWar: record({
    name: text,
    description: text,
    is_announce: flag,
    is_result: flag,
    /** In seconds from now. */
    time_to_start: number,
    time_to_end: number,
    left_team: team,
    right_team: team,
    prestige_war_kick_cost: price,
    prize_currency: text,
    prize: number,
    prize_of_best: number,
    top_dd: list(record({ avatar: text, username: text, current_user: flag, full_damage: number })),
  }),
  /** The team that the player kicks for; 0 before the first kick. */
  User: record({ team_id: number }),
});
export type PrestigeWar = Value<typeof prestigeWar>;

export const prestigeWarKick = record({
  next_kick_cost: maybe(price),
  kick_report: record({
    user_damage: number,
    total_user_damage: number,
    /** How much use the player's things of prestige have lost. */
    prestige_equipment_lost_points: number,
    /** In Unix seconds. */
    time_to_end: number,
  }),
  infos: record({ city_id: optional(number) }),
});
export type PrestigeWarKick = Value<typeof prestigeWarKick>;
