import { type Trade, tradeNamed } from "../../models/trades";
import { picture } from "../parts/picture";

/** Whatever has no scene of its own is done in an office. */
export const tradeOf = (name: string): Trade => tradeNamed(name) ?? "office";

export const tradePicture = (name = "") =>
  picture({ src: `./images/business/${tradeOf(name)}.png` });
