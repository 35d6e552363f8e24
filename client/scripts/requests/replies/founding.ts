import { byKey, list, number, optional, record, text, type Value } from "../read";

/** What companies there are to found, and what each takes. */
export const catalogue = record({
  company_types: list(record({ id: number, name: text, tier: number })),
  company_tiers: byKey(
    record({
      id: number,
      required_level: number,
      item_id: number,
      /** Missing where only gold will do. */
      creating_price: record({ zd: optional(number) }),
      creating_price_zg: number,
    }),
  ),
  /** The ids of the tiers that are open to the player. */
  company_allowed_tiers: list(number),
});
export type Catalogue = Value<typeof catalogue>;

export const founded = record({ company_id: number, company_price: record({ cost: text }) });
