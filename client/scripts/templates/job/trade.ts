import { picture } from "../parts/picture";
import type { Trade } from "../parts/scene";

/** By the names that the game server has for companies and professions. */
const trades: Readonly<Record<string, Trade>> = {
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

export const tradeOf = (name: string): Trade => trades[name] ?? "office";

export const tradePicture = (name = "") =>
  picture({ src: `./images/business/${tradeOf(name)}.png` });
