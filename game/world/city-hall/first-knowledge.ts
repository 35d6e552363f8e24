import { said } from "../../words/said";
import type { CityEffect } from "./effects";
import type { FieldName } from "./technologies";

const hour = 60 * 60_000;

const professor: CityEffect = {
  id: 21,
  name: said("A professor on tour"),
  description: said("The city gets two more research points every minute"),
  picture: "experience",
  ideas: 2,
};

const sailors: CityEffect = {
  id: 22,
  name: said("The fleet is in"),
  description: said("Sailors lend a hand: people make 3% more in the same time"),
  picture: "profession",
  work: 3,
};

export interface Start {
  readonly points: number;
  /** How many technologies of each field the city knows. */
  readonly known: Readonly<Record<FieldName, number>>;
  /** Materials by their names: enough for one technology, but not for all. */
  readonly stock: Readonly<Record<string, number>>;
  readonly passing: readonly { readonly effect: CityEffect; readonly lasts: number }[];
}

/** What the cities know, have and enjoy when the game begins. */
export const starts = {
  lindholm: {
    points: 50,
    known: { trade: 0, industry: 0, science: 2 },
    stock: { Pine: 240, Oak: 25, Crystal: 12 },
    passing: [{ effect: professor, lasts: 20 * hour }],
  },
  portAvera: {
    points: 60,
    known: { trade: 2, industry: 1, science: 0 },
    stock: { Pine: 180, Wool: 95, Iron: 150, Oak: 320, Steel: 210 },
    passing: [{ effect: sailors, lasts: 53 * hour }],
  },
  greystone: {
    points: 130,
    known: { trade: 1, industry: 2, science: 1 },
    stock: { Steel: 260, Oak: 110, "Copper wire": 240, Battery: 30, Crystal: 8 },
    passing: [
      { effect: professor, lasts: 30 * hour },
      { effect: sailors, lasts: 6 * hour },
    ],
  },
} as const satisfies Record<string, Start>;
