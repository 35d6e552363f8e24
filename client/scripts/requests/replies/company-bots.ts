import {
  byKey,
  flag,
  json,
  number,
  optional,
  partsOf,
  type Read,
  record,
  text,
  type Value,
} from "../read";

const botRecord = record({
  level: number,
  is_active: flag,
  /** The balance that the accountant keeps up. */
  sum: number,
  /** How much of each resource the logistician keeps at hand, by the resource's id. */
  values: optional(byKey(text)),
});

export interface CompanyBot extends Value<typeof botRecord> {
  /** The company has hired it, and that is all there is to know. */
  readonly isUnreadable?: true;
}

/** A bot may arrive as JSON text. */
const companyBot: Read<CompanyBot> = (sent) => {
  const told = typeof sent === "string" ? json(sent) : sent;
  const isReadable = typeof told === "object" && told !== null;
  return { ...botRecord(told), ...(!isReadable && { isUnreadable: true }) };
};

/** The types of the bots, by which the server knows them. */
export const accountant = "1";
export const logistician = "2";
export type BotType = typeof accountant | typeof logistician;

/** Those that the company has hired. */
export const companyBots: Read<Readonly<Partial<Record<BotType, CompanyBot>>>> = (sent) => {
  const hired = Object.entries(partsOf(sent)).filter(([, bot]) => Boolean(bot));
  return byKey(companyBot)(Object.fromEntries(hired));
};

/** Shown as they were sent; the old prices count only where there is a discount. */
export const companyBotsPrices = record({
  createAccountant: text,
  createLogistican: text,
  createLogisticanHasDiscount: flag,
  createLogisticanOldPrice: text,
  logisticanLvlUp: text,
  logisticanLvlUpHasDiscount: flag,
  logisticanLvlUpOldPrice: text,
});
