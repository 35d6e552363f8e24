/*
 * Builds the city's starting companies from a table, with their openings, supplies and money. Each
 * call makes new companies with the same ids and pays them again, so a world should call it just
 * once. The world needs its cities and its bank by then.
 */
import { Company } from "./company";
import type { CompanyType, Profession } from "./trades";
import type { World } from "./world";

type Opening = readonly [profession: Profession, level: number, salary: number];
/**
 * After the machines come as many openings as wanted: the first row has 0 machines and three
 * openings, the first for a Baker of level 1 at a salary of 12.
 */
type Row = readonly [name: string, type: CompanyType, machines: number, ...Opening[]];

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

/** The companies that the city has always had; none of their jobs is taken. */
export const foundCompanies = (world: World): Company[] =>
  rows.map(([name, type, machines, ...openings], index) => {
    const city = world.cities.lindholm;
    // Ids follow the order of the rows, from 1, so moving a row changes which company has which
    // id.
    const company = new Company(world, { id: index + 1, name, type, city, machines });
    for (const [profession, level, salary] of openings)
      company.staff.lookFor({ profession, level, salary });
    company.stock.level = 3;
    company.bringSupplies(200);
    // The money goes to the company's own purse, apart from the city's.
    world.bank.pay(company.purse, { currency: "zd", amount: 50_000 });
    return company;
  });
