import { tr } from "../texts";

/** What is made or done where somebody works. */
const trades = [
  "bakery",
  "building",
  "clinic",
  "clothing",
  "farm",
  "fishery",
  "haulage",
  "mine",
  "office",
  "power",
  "shipyard",
] as const;
export type Trade = (typeof trades)[number];

/** By the English names that the game server has for companies and professions. */
const byName: Readonly<Record<string, Trade>> = {
  Bakery: "bakery",
  Baker: "bakery",
  "Building firm": "building",
  Builder: "building",
  "Clothing factory": "clothing",
  Tailor: "clothing",
  Fishery: "fishery",
  Fisher: "fishery",
  "Haulage company": "haulage",
  Driver: "haulage",
  Pharmacy: "clinic",
  Pharmacist: "clinic",
  "Power plant": "power",
  Engineer: "power",
  Shipyard: "shipyard",
  Farm: "farm",
  Farmer: "farm",
  Mine: "mine",
  Miner: "mine",
};

/** Replies name them in the player's language, or in English where the game server has no other name. */
export const tradeNamed = (name: string): Trade | undefined =>
  Object.entries(byName).find(([english]) => [english, tr(english)].includes(name))?.[1];

/** A company's picture lies among the client's own, and is named after what the company makes. */
export const tradeOnPicture = (path: string): Trade | undefined =>
  trades.find((trade) => path.endsWith(`/${trade}.png`));
