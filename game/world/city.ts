import { type Figures, firstFigures } from "./city-hall/laws";
import { Government } from "./government";
import { Purse } from "./purse";
import { Stock } from "./stock";

/** What a city does for the companies in it, or against them. */
export interface CityEffect {
  readonly name: string;
  readonly description: string;
  /** By how many percent points it changes the tax on what owners take out. */
  readonly tax: number;
}

interface Facts {
  readonly id: number;
  readonly name: string;
  /** The text key of what most people speak there. */
  readonly language: string;
  /** The language of the game's texts there. */
  readonly locale: string;
  readonly effects: readonly CityEffect[];
}

const facts = {
  lindholm: {
    id: 1,
    name: "Lindholm",
    language: "English",
    locale: "eng",
    effects: [
      {
        name: "Town of founders",
        description: "Owners pay less tax on what they take out",
        tax: -4,
      },
    ],
  },
  portAvera: {
    id: 2,
    name: "Port Avera",
    language: "French",
    locale: "fr",
    effects: [
      { name: "Free port", description: "Owners pay half the tax on what they take out", tax: -5 },
    ],
  },
  greystone: {
    id: 3,
    name: "Greystone",
    language: "German",
    locale: "deu",
    effects: [
      { name: "New town wall", description: "Owners pay for it when they take money out", tax: 2 },
    ],
  },
} as const satisfies Record<string, Facts>;

export interface City extends Facts {
  /** What taxes have brought. */
  readonly purse: Purse;
  /** What the city has bought. */
  readonly stock: Stock;
  readonly government: Government;
  /** What its taxes and its pay are now. */
  readonly laws: Figures;
}

export type Cities = Readonly<Record<keyof typeof facts, City>>;

const open = <F extends Facts>(city: F) => ({
  ...city,
  purse: new Purse(),
  stock: new Stock(),
  government: new Government(),
  laws: firstFigures(),
});

export const openCities = (): Cities => ({
  lindholm: open(facts.lindholm),
  portAvera: open(facts.portAvera),
  greystone: open(facts.greystone),
});
