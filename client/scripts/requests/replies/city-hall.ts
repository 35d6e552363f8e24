import { byKey, flag, list, maybe, number, partsOf, record, text, type Value } from "../read";

export const summary = record({
  cityId: number,
  dadizuroBalance: number,
  zgoldBalance: number,
  /** What the city pays, and to whom. */
  payments: list(record({ description: text, value: number })),
  activeCitizens: text,
  taxes: list(record({ description: text, value: number, measure: text })),
});
export type CityHall = Value<typeof summary>;

const title = record({
  /** How often the city holds it. */
  count: number,
  CityTitle: record({ image: text, name: text, description: text, record: text }),
  /** Whose record it is. */
  City: record({ name: text }),
});
export type Title = Value<typeof title>;

/** `obtained` counts those that the city holds. */
export const titles = record({ obtained: number, titles: list(title) });
export type Titles = Value<typeof titles>;

/** How many cups of each type the city has, by the ids of the types. */
export const cups = byKey(record({ amount: number }));
export type Cups = Value<typeof cups>;

const cupType = record({
  id: number,
  name: text,
  description: text,
  image: text,
  /** The city's figure that earns the cup; a field of the same name tells how much it takes. */
  necessary_property: text,
});
export type CupType = Value<typeof cupType>;

export const cupTypes = list(cupType);

export const neededFor = (type: CupType): number =>
  number(partsOf(partsOf(type)[type.necessary_property]).count);

/** The city's figures by their names, in groups. */
export const statistics = byKey(byKey(number));
export type Statistics = Value<typeof statistics>;

const citizen = record({ id: number, avatar: text, username: text });
const politician = record({ User: citizen, Party: maybe(record({ name: text })) });
export type Politician = Value<typeof politician>;

export const government = record({
  /** The mayor. */
  councilors: maybe(politician, "User"),
  parliamentaries: list(politician),
  election_is_active: flag,
  /** Whether the player has voted for them, and so can demand others. */
  voted_mayor_earlier: flag,
  voted_parliament_earlier: flag,
  /** Whether the player has demanded that. */
  you_mayor_voted: flag,
  you_parliament_voted: flag,
});
export type Government = Value<typeof government>;

export const newcomers = record({ last_users: list(record({ User: citizen })) });
export type Newcomers = Value<typeof newcomers>;
