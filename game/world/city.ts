/*
 * Describes the three cities and builds them for a new world. What is fixed about a city comes
 * from one table, and each call adds a new purse, stock, government, effects and laws, so neither
 * two cities nor two worlds share these. Other code tells cities apart by object identity, as when
 * it looks for the citizens of one, so a city must be handed on as it is and never copied.
 */
import { said } from "../words/said";
import { type CityEffect, CityEffects } from "./city-hall/effects";
import { type Figures, firstFigures } from "./city-hall/laws";
import { Government } from "./government";
import { Purse } from "./purse";
import { Stock } from "./stock";

interface Facts {
  readonly id: number;
  readonly name: string;
  /** What most people speak there; the game's texts follow it. */
  readonly locale: string;
  /** What it has been known for ever since. */
  readonly character: CityEffect;
}

/**
 * The keys name the cities throughout the game. Research begins with each of them by name, so a
 * city added here needs a start there too, or asking for its progress throws an error.
 */
const facts = {
  lindholm: {
    id: 1,
    name: "Lindholm",
    locale: "eng",
    character: {
      id: 11,
      name: said("Town of founders"),
      description: said("Owners pay {percent}% less tax on what they take out of companies", {
        percent: 4,
      }),
      picture: "money",
      tax: -4,
    },
  },
  portAvera: {
    id: 2,
    name: "Port Avera",
    locale: "fr",
    character: {
      id: 12,
      name: said("Free port"),
      description: said("Owners pay {percent}% less tax on what they take out of companies", {
        percent: 3,
      }),
      picture: "money",
      tax: -3,
    },
  },
  greystone: {
    id: 3,
    name: "Greystone",
    locale: "deu",
    character: {
      id: 13,
      name: said("New town wall"),
      description: said("Owners pay {percent}% more tax on what they take out of companies", {
        percent: 2,
      }),
      picture: "money",
      tax: 2,
    },
  },
} as const satisfies Record<string, Facts>;

export interface City extends Facts {
  /** What taxes have brought. */
  readonly purse: Purse;
  /** What the city has bought. */
  readonly stock: Stock;
  readonly government: Government;
  readonly effects: CityEffects;
  /** What its taxes and its pay are now. */
  readonly laws: Figures;
}

/**
 * Built from the keys of the table, so openCities doesn't compile while one of them is left out.
 */
export type Cities = Readonly<Record<keyof typeof facts, City>>;

/**
 * The city's character is its first effect and counts beside those that research adds. The laws
 * are a new object each time, so a bill in one city leaves the others alone.
 */
const open = <F extends Facts>(city: F) => ({
  ...city,
  purse: new Purse(),
  stock: new Stock(),
  government: new Government(),
  effects: new CityEffects(city.character),
  laws: firstFigures(),
});

export const openCities = (): Cities => ({
  lindholm: open(facts.lindholm),
  portAvera: open(facts.portAvera),
  greystone: open(facts.greystone),
});
