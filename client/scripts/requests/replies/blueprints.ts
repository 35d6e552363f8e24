import { paged } from "../contract";
import { list, number, record, text, type Value } from "../read";
import { itemType } from "./items";

const blueprint = record({ id: number, name: text, price: number, prodItemType: itemType });
export type Blueprint = Value<typeof blueprint>;

export const blueprints = record({ ...paged, list: list(blueprint) });
