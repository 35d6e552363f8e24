/**
 * Spreads a compact table of companies and their openings into one flat list of vacancies. Each
 * row becomes one company object, which all vacancies of that row share, and the types of
 * professions and companies come from the constant lists, so a misspelt entry in the table does
 * not compile.
 */
export const professions = [
  "Baker",
  "Builder",
  "Driver",
  "Engineer",
  "Fisher",
  "Pharmacist",
  "Tailor",
] as const;

export type Profession = (typeof professions)[number];

export const companyTypes = [
  "Bakery",
  "Building firm",
  "Clothing factory",
  "Fishery",
  "Haulage company",
  "Pharmacy",
  "Power plant",
  "Shipyard",
] as const;

export interface Company {
  readonly id: number;
  readonly name: string;
  readonly type: (typeof companyTypes)[number];
  /** By how many percent its machines make work easier. */
  readonly machines: number;
}

export interface Vacancy {
  readonly id: number;
  readonly company: Company;
  readonly profession: Profession;
  /** How good at the profession its worker must be. */
  readonly level: number;
  /** In dAdizuro, for each production point. */
  readonly salary: number;
}

type Opening = readonly [profession: Profession, level: number, salary: number];
/**
 * Openings fill the rest of the row, so there can be any number of them; a row without any would
 * use up a company id but yield no vacancy.
 */
type Row = readonly [name: string, type: Company["type"], machines: number, ...Opening[]];

const rows: readonly Row[] = [
  ["Golden Crust", "Bakery", 0, ["Baker", 1, 12], ["Baker", 2, 15], ["Driver", 1, 11]],
  ["The Old Mill", "Bakery", 10, ["Baker", 1, 11], ["Baker", 3, 19], ["Engineer", 2, 16]],
  ["Stone & Daughters", "Building firm", 0, ["Builder", 1, 13], ["Builder", 2, 16]],
  ["Skyline Works", "Building firm", 15, ["Builder", 1, 11], ["Builder", 4, 25], ["Driver", 2, 15]],
  ["Silver Needle", "Clothing factory", 5, ["Tailor", 1, 12], ["Tailor", 2, 15], ["Tailor", 3, 20]],
  ["Blue Herring", "Fishery", 0, ["Fisher", 1, 13], ["Fisher", 1, 12], ["Fisher", 3, 21]],
  ["Night Freight", "Haulage company", 10, ["Driver", 1, 12], ["Driver", 3, 19]],
  ["Green Cross", "Pharmacy", 5, ["Pharmacist", 1, 12], ["Pharmacist", 2, 17]],
  ["Northwind Power", "Power plant", 20, ["Engineer", 1, 13], ["Engineer", 3, 22]],
  ["Anchor Yard", "Shipyard", 10, ["Engineer", 1, 14], ["Builder", 3, 20], ["Engineer", 5, 32]],
];

/** Every job in the city, taken or not. */
export const vacancies: readonly Vacancy[] = rows
  .flatMap(([name, type, machines, ...openings], index) => {
    // Ids follow the order of the rows, from 1, so a row put in between moves the ids of all
    // companies after it.
    const company = { id: index + 1, name, type, machines };
    // Vacancies get their ids only after flattening, so these run on across companies: the first
    // row has 1 to 3, the second starts at 4.
    return openings.map(([profession, level, salary]) => ({ company, profession, level, salary }));
  })
  .map((vacancy, index) => ({ ...vacancy, id: index + 1 }));
