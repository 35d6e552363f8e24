import { byKey, list, number, record, text, type Value } from "../read";
import { itemTypeFields } from "./items";

const productFields = {
  ...itemTypeFields,
  /** How much one makes of it. */
  prod: text,
};

const productType = record(productFields);
export type ProductType = Value<typeof productType>;

/** What a company can make, and what it has for it. */
export const productionList = record({
  company_productions: list(
    record({
      item_type: productType,
      resources: list(record({ title: text, have: number, needs: number })),
    }),
  ),
});
export type ProductionList = Value<typeof productionList>;

/** What companies of each type make, by its id. */
export const productionOfTypes = record({
  productions: byKey(
    list(
      record({
        ...productFields,
        resources: list(record({ item_type_main_id: number, resource_count: number })),
      }),
    ),
  ),
  resource_list: byKey(record({ name: text })),
});
export type ProductionOfTypes = Value<typeof productionOfTypes>;
