/*
 * Sets up the corporations that a world begins with, one per row and in the order of the rows.
 * Each is built around its founder, then shares pass from the founder to the other holders,
 * companies are handed over by name and the bank fills the purse. The world must already have its
 * townspeople, companies and bank.
 */
import { Corporation } from "./corporation";
import type { World } from "./world";

type Row = readonly [
  name: string,
  logo: string,
  capital: number,
  founder: string,
  others: Readonly<Record<string, number>>,
  companies: readonly string[],
];

/** The others have bought shares of the founder, who runs the corporation. */
const rows: readonly Row[] = [
  [
    "Harbor Trust",
    "harbour.png",
    180_000,
    "Captain Brandt",
    { Salma: 280, "Old Piet": 200 },
    ["Anchor Yard", "Blue Herring"],
  ],
  ["Hearth & Home", "hearth.png", 64_000, "Henrik", { Rosa: 240, Ida: 150 }, ["The Old Mill"]],
  ["Northern Lights", "lights.png", 320_000, "Greta", { Claire: 350, Oskar: 200 }, []],
];

export const foundCorporations = (world: World): Corporation[] =>
  rows.map(([name, logo, capital, founderName, others, companies], index) => {
    const founder = world.townsperson(founderName);
    const { city } = founder;
    const corporation = new Corporation(world, { id: index + 1, name, logo, city, founder });
    // For the first row, 280 shares go to Salma and 200 to Old Piet, so 480 leave the founder.
    for (const [holder, shares] of Object.entries(others))
      corporation.moveShares(shares, founder, world.townsperson(holder));
    // A name in the row that matches no company is passed over without an error.
    for (const company of world.companies)
      if (companies.includes(company.name)) company.owner = corporation;
    world.bank.pay(corporation.purse, { currency: "zd", amount: capital });
    return corporation;
  });
