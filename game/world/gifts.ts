import type { Currency } from "../../client/scripts/requests/contract";
import { type Said, said } from "../words/said";
import { type ItemType, itemTypes } from "./item-types";
import { currencyNames } from "./purse";

/** What goes into the backpack. */
export const givenThings = {
  drink: itemTypes.energyDrink,
  /** Holds anything. */
  surprise: itemTypes.luckyBag,
  certificate: itemTypes.certificate,
} as const;

/** What the game gives away. */
export interface Gift {
  readonly kind: Currency | "energy" | keyof typeof givenThings;
  readonly amount: number;
}

export const giftNames: Readonly<Record<Gift["kind"], Said>> = {
  ...currencyNames,
  energy: said("ENERGY"),
  drink: givenThings.drink.name,
  surprise: givenThings.surprise.name,
  certificate: givenThings.certificate.name,
};

export const isThing = (kind: Gift["kind"]): kind is keyof typeof givenThings =>
  kind in givenThings;

export const inWords = ({ kind, amount }: Gift): Said => [`${amount} `, giftNames[kind]];

/** What everybody brings along who moves to the city. */
export const luggage: readonly (readonly [ItemType, count: number])[] = [
  [itemTypes.helmet, 1],
  [itemTypes.bread, 2],
  [itemTypes.apple, 3],
  [itemTypes.parcel, 1],
  [itemTypes.rustyKey, 1],
  [itemTypes.armchair, 1],
];

export const forNewcomers: readonly Gift[] = [
  { kind: "zd", amount: 500 },
  { kind: "zg", amount: 5 },
  { kind: "drink", amount: 2 },
];

/** Every player who reaches a level gets these. */
export const forLevel = (level: number): readonly Gift[] => [
  { kind: "energy", amount: 100 },
  { kind: "zd", amount: 50 * level },
];

/** When a player reaches a level, these go to whoever has invited them. */
export const forFriendsLevel = (level: number): readonly Gift[] => [
  { kind: "zd", amount: 20 * level },
  { kind: "surprise", amount: 1 },
];

/** Of these, the player picks one. */
export const toChooseAt = (level: number): readonly Gift[] => [
  { kind: "drink", amount: 1 },
  { kind: "zd", amount: 25 * level },
  { kind: "zg", amount: 1 },
];
