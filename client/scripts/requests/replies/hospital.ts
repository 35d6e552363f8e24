import { byKey, flag, number, record, text, type Value } from "../read";

export const service = record({
  heal_hp_cost: record({ HealCost: record({ heal_hp_price: number }) }),
  User: record({
    /** There is health to restore. */
    low_hp: flag,
    /** The injuries by their ids. */
    traumas: byKey(record({ msg: text, healCost: number })),
  }),
});
export type HospitalService = Value<typeof service>;
