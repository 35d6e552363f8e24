import { type Said, said } from "../../words/said";
import type { ItemType } from "../item-types";
import { material } from "../materials";
import type { CityEffect } from "./effects";

export interface Technology {
  readonly id: number;
  readonly name: Said;
  readonly description: Said;
  /** The name of its picture. */
  readonly picture: string;
  readonly field: FieldName;
  /** What a city has to know first. */
  readonly parent: Technology | undefined;
  /** What its research costs. */
  readonly points: number;
  readonly needs: readonly (readonly [type: ItemType, count: number])[];
}

interface Row {
  readonly name: Said;
  readonly description: Said;
  readonly picture: string;
  readonly points: number;
  /** Materials by their names. */
  readonly needs: Readonly<Record<string, number>>;
}

interface Field {
  readonly id: number;
  readonly name: Said;
  /** What each of its technologies brings. */
  readonly effect: CityEffect;
  /** Each needs the one before it. */
  readonly technologies: readonly Row[];
}

export const fields = {
  trade: {
    id: 1,
    name: said("Trade and transport"),
    effect: {
      id: 1,
      name: said("Short ways"),
      description: said("Owners pay {percent}% less tax on what they take out of companies", {
        percent: 1,
      }),
      picture: "money",
      tax: -1,
    },
    technologies: [
      {
        name: said("Bookkeeping"),
        description: said("Whoever counts well keeps more"),
        picture: "abacus",
        points: 20,
        needs: { Pine: 200 },
      },
      {
        name: said("Harbour cranes"),
        description: said("They unload a ship before its captain has had a coffee"),
        picture: "crane",
        points: 45,
        needs: { Steel: 120, Oak: 80 },
      },
      {
        name: said("Railway"),
        description: said("Every village gets a market, and every market a station"),
        picture: "railway",
        points: 90,
        needs: { Steel: 600, Oak: 300 },
      },
      {
        name: said("Weather satellite"),
        description: said("No ship sails into a storm any more"),
        picture: "satellite",
        points: 180,
        needs: { Gold: 40, Microchip: 150, Battery: 200 },
      },
    ],
  },
  industry: {
    id: 2,
    name: said("Industry"),
    effect: {
      id: 2,
      name: said("Skilled hands"),
      description: said("People make {percent}% more in the same time", { percent: 2 }),
      picture: "profession",
      work: 2,
    },
    technologies: [
      {
        name: said("Water mill"),
        description: said("The river has always run; now it works, too"),
        picture: "mill",
        points: 20,
        needs: { Oak: 60 },
      },
      {
        name: said("Steam engine"),
        description: said("Loud, hot, and stronger than forty horses"),
        picture: "steam",
        points: 45,
        needs: { Iron: 400, Steel: 80 },
      },
      {
        name: said("Electric light"),
        description: said("The late shift can see what it does"),
        picture: "light",
        points: 90,
        needs: { "Copper wire": 500, Battery: 120 },
      },
      {
        name: said("Robot arms"),
        description: said("They never ask for a rise"),
        picture: "robot",
        points: 180,
        needs: { Steel: 800, Microchip: 200 },
      },
    ],
  },
  science: {
    id: 3,
    name: said("Science"),
    effect: {
      id: 3,
      name: said("Curious minds"),
      description: said("The city gets one more research point every minute"),
      picture: "experience",
      ideas: 1,
    },
    technologies: [
      {
        name: said("Public library"),
        description: said("Open until midnight, and the chairs are soft"),
        picture: "library",
        points: 20,
        needs: { Pine: 150, Wool: 80 },
      },
      {
        name: said("Microscope"),
        description: said("There is more in a drop of water than anybody would like"),
        picture: "microscope",
        points: 45,
        needs: { Crystal: 20, "Copper wire": 60 },
      },
      {
        name: said("Observatory"),
        description: said("On clear nights the whole city queues on the hill"),
        picture: "telescope",
        points: 90,
        needs: { Crystal: 60, Steel: 150 },
      },
      {
        name: said("Splitting the atom"),
        description: said("In a cellar with very thick walls"),
        picture: "atom",
        points: 180,
        needs: { Emerald: 15, Acid: 300, Steel: 400 },
      },
    ],
  },
} as const satisfies Record<string, Field>;

export type FieldName = keyof typeof fields;

export const fieldNames = Object.keys(fields) as readonly FieldName[];

function chain(field: FieldName): readonly Technology[] {
  const technologies: Technology[] = [];
  for (const { needs, ...row } of fields[field].technologies)
    technologies.push({
      ...row,
      id: 100 * fields[field].id + technologies.length + 1,
      field,
      parent: technologies.at(-1),
      needs: Object.entries(needs).map(([name, count]) => [material(name), count]),
    });
  return technologies;
}

export const technologies: readonly Technology[] = fieldNames.flatMap(chain);

export const technologiesOf = (field: FieldName) =>
  technologies.filter((technology) => technology.field === field);
