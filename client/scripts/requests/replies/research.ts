import { byKey, flag, list, number, record, text, type Value } from "../read";

const shown = { image: text, name: text, description: text };

/** What a city knows already. */
export const knowledge = record({
  availablePoints: number,
  active: list(record({ Evolution: record(shown) })),
});

export const effects = record({
  effects_count: number,
  /** The same one comes as often as the city has it. */
  effects: list(record({ Effect: record({ ...shown, id: number }) })),
  temporary_effects: list(
    record({
      Effect: record(shown),
      /** In seconds since 1970. */
      CityEffect: record({ end: number }),
    }),
  ),
});
export type Effects = Value<typeof effects>;

const technology = record({
  /** Whether the city knows it. */
  active: flag,
  /** Whether the city knows what it takes to find it out. */
  parentActive: flag,
  Evolution: record({ ...shown, id: number, evolution_points: number }),
  ParentEvolution: record({ name: text }),
});
export type Technology = Value<typeof technology>;

/** Both by the ids of the groups. */
export const tree = record({
  groups: byKey(record({ id: number, name: text, sort: number })),
  tree: byKey(list(technology)),
});
export type Tree = Value<typeof tree>;

export const project = record({
  evolution: record({
    Evolution: record({ ...shown, evolution_points: number }),
    EvolutionItem: list(record({ ItemType: record({ id: number, name: text }), quantity: number })),
  }),
  /** What the city has, by the ids of the item types. */
  storage: byKey(number),
  startButtonShow: flag,
});
export type Project = Value<typeof project>;
