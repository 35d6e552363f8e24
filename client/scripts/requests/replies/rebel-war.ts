import { number, record, type Value } from "../read";

/** An uprising in a district that another city holds. */
export const rebelWar = record({
  info: record({
    /** Of the city that wages it. */
    city_id: number,
    data: record({
      alive_rebels_count: number,
      /** Those of them who stand at posts. */
      sent_to_post_count: number,
    }),
  }),
});
export type RebelWar = Value<typeof rebelWar>;
