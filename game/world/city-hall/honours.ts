/*
 * Works out the figures by which cities are compared, and lists the titles and cups that depend on
 * them. Nothing is stored: each call walks the citizens, companies or purse as they are at that
 * moment, so a title can change hands from one call to the next. The lists name a figure by its
 * key in the table of measures, and figureOf turns that key into a number. In holderOf only a
 * strictly greater figure wins, so on a tie the city that stands earlier in world.cities stays the
 * holder.
 */
import { type Said, said } from "../../words/said";
import type { City } from "../city";
import type { Player } from "../player";
import type { World } from "../world";
import { citizensOf } from "./pay";

type Measure = (city: City, world: World) => number;

/**
 * Makes a measure out of a value of one citizen. Townspeople count as well as players, and the sum
 * starts at 0, so a city without citizens gets 0.
 */
const sumOf =
  (value: (citizen: Player) => number): Measure =>
  (city, world) =>
    citizensOf(city, world).reduce((sum, citizen) => sum + value(citizen), 0);

/** What cities are compared by; nearly all that their citizens do raises one of these. */
const measures = {
  // The 0 is for a city without citizens, as the maximum of nothing would be -Infinity.
  champion: (city, world) =>
    Math.max(0, ...citizensOf(city, world).map(({ causedDamage }) => causedDamage)),
  // Counts by where a company is, whoever owns it, so those owned by the city itself count too.
  companies: (city, { companies }) => companies.filter((company) => company.city === city).length,
  damage: sumOf(({ causedDamage }) => causedDamage),
  levels: sumOf(({ level }) => level),
  prestige: sumOf(({ prestige }) => prestige),
  // Part of a coin doesn't count: 499,999.9 becomes 499,999, still short of the 500,000 that the
  // Savers' cup needs.
  savings: ({ purse }) => Math.floor(purse.zd),
} satisfies Record<string, Measure>;

/**
 * Follows the keys above. This works because the table uses satisfies; annotated as a Record, it
 * would accept any string here.
 */
type Figure = keyof typeof measures;

export const figureOf = (city: City, figure: Figure, world: World): number =>
  measures[figure](city, world);

export const figuresOf = (city: City, world: World): Readonly<Record<string, number>> =>
  Object.fromEntries(
    Object.entries(measures).map(([figure, measure]) => [figure, measure(city, world)]),
  );

interface Honour {
  /** What it is for. */
  readonly figure: Figure;
  readonly name: Said;
  readonly description: Said;
}

/** A title belongs to the city that has most of something. */
export const titles: readonly Honour[] = [
  {
    figure: "champion",
    name: said("City of the champion"),
    description: said("Nobody has caused more damage in fights than one of its citizens"),
  },
  {
    figure: "companies",
    name: said("City of work"),
    description: said("It has the most companies"),
  },
  {
    figure: "savings",
    name: said("City of treasure"),
    description: said("Its treasury holds the most money"),
  },
  {
    figure: "prestige",
    name: said("City of stars"),
    description: said("Its citizens have the most prestige"),
  },
];

interface Cup extends Honour {
  readonly id: number;
  /** The city has one for each time that its figure reaches this. */
  readonly needed: number;
}

export const cups: readonly Cup[] = [
  {
    id: 1,
    figure: "levels",
    name: said("Cup of learning"),
    description: said("For the levels of all citizens together"),
    needed: 100,
  },
  {
    id: 2,
    figure: "damage",
    name: said("Fighters' cup"),
    description: said("For the damage that citizens have caused in fights"),
    needed: 50_000,
  },
  {
    id: 3,
    figure: "companies",
    name: said("Founders' cup"),
    description: said("For the companies in the city"),
    needed: 12,
  },
  {
    id: 4,
    figure: "savings",
    name: said("Savers' cup"),
    description: said("For the money in the treasury"),
    needed: 500_000,
  },
];

/** The city that has most of something. */
export const holderOf = (figure: Figure, world: World): City =>
  Object.values(world.cities).reduce((best, city) =>
    figureOf(city, figure, world) > figureOf(best, figure, world) ? city : best,
  );
