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
