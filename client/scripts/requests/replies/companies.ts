import { paged } from "../contract";
import { flag, list, maybe, number, optional, type Read, record, text, type Value } from "../read";
import { companyBots, companyBotsPrices } from "./company-bots";

/** What a company is known by wherever it shows. */
const identity = {
  id: number,
  name: text,
  /** The name of its city. */
  city: text,
  /** The picture's path among the client's own. */
  img: text,
};

/** Production may start unless the server says that it may not. */
const unlessDenied: Read<boolean> = (sent) => sent === undefined || flag(sent);

const resource = record({
  id: number,
  title: text,
  /** How much of it the product takes, and how much is in the company's storage. */
  needs: number,
  have: number,
  /** How much of it must be there before production starts. */
  needs_for_start: number,
});

const product = record({
  name: text,
  /** The picture's path on the game server. */
  img: text,
  /** In percent; it may have a fraction, and lie above 100. */
  production_progress: number,
  /** How production stands, in the server's words. */
  production_status_title: text,
  resources: list(resource),
});
export type Product = Value<typeof product>;

/** The owner's job at the company. */
const ownJob = record({
  profession_name: text,
  profession_level: number,
  experience: number,
  nextLevelExp: number,
});
export type OwnJob = Value<typeof ownJob>;

export const companyInfo = record({
  company: record({
    ...identity,
    company_level: number,
    manager_id: number,
    zd_balance: number,
    zg_balance: number,
    /** What a withdrawal costs, in percent. */
    withdraw_tax: number,
    current_production: maybe(product),
    can_start_production: unlessDenied,
  }),
  companyReport: record({
    /** In dAdizuro: of a report over one day, and of one over seven days. */
    price: list(number),
    /** How many reports the company has kept. */
    count: number,
  }),
  managerJobInfo: maybe(ownJob),
  // Only corporations have bots for their companies.
  companyBots: maybe(companyBots),
  companyBotsPrices: maybe(companyBotsPrices),
});
export type CompanyInfo = Value<typeof companyInfo>;

export const companyEffects = record({
  effects: list(
    record({
      Effect: record({
        name: text,
        description: text,
        /** The picture's file on the game server. */
        image: text,
        value: text,
        value_is_percent: flag,
      }),
    }),
  ),
});
export type CompanyEffects = Value<typeof companyEffects>;

/** How full a company's storage is. */
const load = record({ prod_load: number, max_prod: number });

const outline = {
  ...identity,
  current_production: maybe(
    record({
      currently_producing: flag,
      name: text,
      img: text,
      quantity: number,
      production_status_title: text,
      production_progress: number,
    }),
  ),
  employees: number,
  foreign_employees: number,
  is_hiring: flag,
};

const card = {
  ...outline,
  storage: load,
  /** How many can work there. */
  employees_limit: number,
};

/** A company as a list shows it. */
export const companyCard = record(card);
export type CompanyCard = Value<typeof companyCard>;

/** Those of a city; whether one hires may be left out. */
export const publicCompanies = record({
  companies: list(record({ ...card, is_hiring: optional(flag) })),
});
export type PublicCompany = Value<typeof publicCompanies>["companies"][number];

export const companyList = record({
  ...paged,
  companies: list(companyCard),
  /** The player's level. */
  currentLevel: number,
});

/** A company as anybody may see it. */
export const companyShortInfo = record({
  company: record({
    ...outline,
    /** The name of what it is, such as "Bakery". */
    type: text,
    manager_id: number,
    /** How many can work there. */
    employees_possible: number,
    /** Without a name where the company belongs to no corporation. */
    corporation: record({ id: number, name: text }),
  }),
  manager: record({ avatar: optional(text), username: text }),
  storageLevel: load,
});
export type CompanyShortInfo = Value<typeof companyShortInfo>;
