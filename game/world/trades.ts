/**
 * Names the professions and the kinds of companies, and says which profession belongs to which
 * company. The types come from the lists, so a new kind of company doesn't compile until it has a
 * profession.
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

export type CompanyType = (typeof companyTypes)[number];

/** What most people do there. */
export const professionOf = {
  Bakery: "Baker",
  "Building firm": "Builder",
  "Clothing factory": "Tailor",
  Fishery: "Fisher",
  "Haulage company": "Driver",
  Pharmacy: "Pharmacist",
  "Power plant": "Engineer",
  Shipyard: "Engineer",
} as const satisfies Readonly<Record<CompanyType, Profession>>;
