import { paged } from "../contract";
import {
  byKey,
  flag,
  list,
  maybe,
  number,
  optional,
  partsOf,
  type Read,
  record,
  text,
  type Value,
} from "../read";
import { itemType } from "./items";

const blueprint = record({
  id: number,
  name: text,
  price: number,
  /** How many of each material one product takes, by the materials' names. */
  resourcesTotal: byKey(number),
  prodItemType: itemType,
});
export type Blueprint = Value<typeof blueprint>;

export const blueprints = record({ ...paged, list: list(blueprint) });

/** Formulas get what the server has sent, and in the same shape. */
const asSent: Read = (sent) => sent;

/** Null where such things don't have the parameter. */
const parameter: Read<number | null> = (sent) =>
  sent == null || sent === "" ? null : number(sent);

/** The least and the most; 0 where there is no limit. */
export type Limits = readonly [min: number, max: number];

const limits: Read<Limits> = (sent) => {
  const [min = 0, max = 0] = list(number)(sent);
  return [min, max];
};

const property = record({
  title: text,
  /** The name of the formula that gives its value, and the first input of that formula. */
  fn: text,
  fn_args: asSent,
  /** The categories of materials that raise it. */
  resources_category_id: list(number),
  quantity_by_category_id: byKey(limits),
  quantity_total: limits,
});
export type Property = Value<typeof property>;

const attribute = record({ title: text, type: text, value: text });
export type Attribute = Value<typeof attribute>;

const productClass = record({
  title: text,
  /** How long such a thing lasts (`strength_val`) and how far it reaches (`max_range`). */
  base_parameters: byKey(parameter),
  item_type_attributes: byKey(attribute),
  properties: byKey(property),
});
export type ProductClass = Value<typeof productClass>;

const material = record({
  id: number,
  name: text,
  category_id: number,
  level: number,
  image: text,
});
export type Material = Value<typeof material>;

/** The types of items by their ids, of which the designer shows the materials. */
export const materials = byKey(material);

/** All that the designer works with. */
export const designerConfig = record({
  types: byKey(text),
  config: byKey(list(productClass)),
  itemTypes: asSent,
  itemCategories: byKey(text),
  /** The texts of the formulas. */
  relations: byKey(text),
  itemLevelMultipliers: asSent,
  foodCategoriesCoefficients: asSent,
});
export type DesignerConfig = Value<typeof designerConfig>;

/** A picture that players can put on what they design. */
const logotype = record({
  id: number,
  /** The path on the game server. */
  image: text,
  /** How often it can still be used, and how often it could at first: 0 or less has no limit. */
  quantity: number,
  initial_quantity: number,
  user: maybe(record({ username: text })),
  user_id: number,
  /** 1 for zGold, any other for dAdizuro. */
  currency: number,
  price: number,
  /** What its author pays in place of the price. */
  comission: number,
  /** 0 on moderation, 1 approved, 2 rejected, 3 deleted. */
  status: number,
  /** In seconds since 1970. */
  published: number,
  /** Lets others use it. */
  code: optional(text),
  hasCode: flag,
});
export type Logotype = Value<typeof logotype>;

export const logotypes = record({ ...paged, list: list(logotype) });

/** Whether a code is the right one. */
export const codeCheck = record({ status: flag });

const logotypeSettings = record({
  /** The groups of logotypes by their keys. */
  categories: byKey(text),
  min_price: number,
  /** The share of the price that the author does not get: 0.3 for 30 %. */
  comission: number,
  create_price: number,
  create_currency: number,
  /** 0 where a logotype may be used without limit. */
  create_max_quantity: number,
});
export type LogotypeConfig = Value<typeof logotypeSettings>;

/** The settings may stand in a record of their own; what is 0 or missing has a usual value. */
export const logotypeConfig: Read<LogotypeConfig> = (sent) => {
  const settings = logotypeSettings({ ...partsOf(sent), ...partsOf(partsOf(sent).config) });
  return {
    ...settings,
    min_price: settings.min_price || 1,
    comission: settings.comission || 0.3,
    create_currency: settings.create_currency || 1,
  };
};
