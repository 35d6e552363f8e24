import { list, number, record, text, type Value } from "../read";

/** The companies that the player owns, in short. */
export const ownCompanies = record({
  companies: list(
    record({
      id: number,
      /** The picture's path among the client's own. */
      img: text,
      name: text,
      type_name: text,
    }),
  ),
});
export type OwnCompanies = Value<typeof ownCompanies>;
